import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { CURRENCY, formatCurrencyNumber } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { paymentTestProps } from '@/app/testIds';
import { Box, Text } from '@/kit/ui';
import { FormNumberField } from '@/ui/form';
import { useTheme } from '@/ui/theme';
import { usePaymentForm } from './PaymentFormProvider';

/** How far one digit, and the currency, move the pair of them from the middle. */
const HALF_DIGIT = 5;
const HALF_CURRENCY = 30;

interface PaymentMoneyInputProps {
  currency?: string;
  /** A finished text under the field. */
  helperText?: string;
  /** How many digits may stand before the decimal mark. */
  maxLength?: number;
}

export function PaymentMoneyInput({
  currency = CURRENCY.PLN,
  helperText,
  maxLength,
}: PaymentMoneyInputProps) {
  const { t } = useRazoruzuTranslation();
  const { boxScale, fontSizes } = useTheme().theme;
  const { control, getValues, setValue } = usePaymentForm();
  const amount = useWatch({ control, name: 'amount' }) || '0';
  const [width, setWidth] = useState(0);
  const title = t('vm_common:account.balance.enterAmount');

  return (
    // The field keeps a line free for its error, which would widen the gap to what follows.
    <Box className="-mb-4 gap-2" onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <Text aria-hidden className="font-bold">
        {title}
      </Text>
      <FormNumberField
        control={control}
        name="amount"
        aria-label={title}
        inputMode="decimal"
        onChangeWithFormat={formatCurrencyNumber(maxLength)}
        onFocus={() => setValue('amount', getValues('amount'), { shouldTouch: true })}
        style={{ textAlign: 'right', fontSize: fontSizes.xxl, paddingRight: 6 }}
        addonAfter={
          <Text
            className="text-2xl text-card-foreground"
            style={{
              marginRight: width / 2 - (HALF_DIGIT * amount.length + HALF_CURRENCY) * boxScale,
            }}
            testID={paymentTestProps.moneyInputCurrency}
          >
            {currency}
          </Text>
        }
        testID={paymentTestProps.moneyInput}
      />
      {helperText && (
        <Text className="text-md text-card-foreground" testID={paymentTestProps.moneyHelperText}>
          {helperText}
        </Text>
      )}
    </Box>
  );
}
