import { useWatch } from 'react-hook-form';
import { CURRENCY } from '@/app/format';
import { paymentTestProps } from '@/app/testIds';
import { BadgeSize, BadgeTabs, BadgeVariant } from '@/ui/tabs';
import { usePaymentForm } from './PaymentFormProvider';

const QUICK_AMOUNTS = ['10', '30', '50', '100'];

interface PaymentMoneyButtonGroupProps {
  currency?: string;
  options?: readonly string[];
}

/** Amounts to press in place of typing. Whoever starts without an amount gets the first. */
export function PaymentMoneyButtonGroup({
  currency = CURRENCY.PLN,
  options = QUICK_AMOUNTS,
}: PaymentMoneyButtonGroupProps) {
  const { control, setValue } = usePaymentForm();
  const amount = useWatch({ control, name: 'amount' });

  return (
    <BadgeTabs
      size={BadgeSize.LG}
      variant={BadgeVariant.OUTLINED}
      tabs={options.map((option) => ({ id: option, title: `${option} ${currency}` }))}
      activeTabId={amount}
      // The first amount is the strip's own choice, and not the customer's.
      onChange={(option) =>
        setValue('amount', option, { shouldValidate: true, shouldDirty: Boolean(amount) })
      }
      tabStyle={{ flexGrow: 1, flexBasis: '20%', paddingHorizontal: 4 }}
      testID={paymentTestProps.moneyButtonGroup}
    />
  );
}
