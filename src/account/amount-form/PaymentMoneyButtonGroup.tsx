import { useFormState, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { CURRENCY } from '@/app/format';
import { paymentTestProps } from '@/app/testIds';
import { SkeletonLoader } from '@/ui/skeleton';
import { BadgeSize, BadgeTabs, BadgeVariant } from '@/ui/tabs';
import { useTheme } from '@/ui/theme';
import { usePaymentForm } from './PaymentFormProvider';

const QUICK_AMOUNTS = [10, 30, 50, 100];
const HEIGHT = 36;
const NONE = 'none';

interface PaymentMoneyButtonGroupProps {
  currency?: string;
  /** The least amount that is accepted. Nothing while it is not known. */
  minAmount: number | undefined;
}

/** Amounts to press in place of typing. Whoever starts without an amount gets the first. */
export function PaymentMoneyButtonGroup({
  currency = CURRENCY.PLN,
  minAmount,
}: PaymentMoneyButtonGroupProps) {
  const { control, getValues, setValue } = usePaymentForm();
  const { boxScale } = useTheme().theme;
  const amount = useWatch({ control, name: 'amount' });
  const { defaultValues, dirtyFields, touchedFields, isSubmitting } = useFormState({ control });
  if (minAmount === undefined) return <SkeletonLoader height={HEIGHT * boxScale} />;

  const accepted = QUICK_AMOUNTS.filter((option) => option >= minAmount);
  const options = (accepted.length > 0 ? accepted : [minAmount]).map(String);
  // Proposes an amount only in an untouched form: in a field with the focus, the customer's digits
  // would be added to it.
  const isProposing =
    !defaultValues?.amount &&
    !dirtyFields.amount &&
    !touchedFields.amount &&
    !options.includes(amount);

  return (
    <BadgeTabs
      size={BadgeSize.LG}
      variant={BadgeVariant.OUTLINED}
      tabs={options.map((option) => ({ id: option, title: `${option} ${currency}` }))}
      // Without an active tab the strip chooses its first by itself.
      activeTabId={isProposing ? undefined : amount || NONE}
      // The active one may have lost its amount to a key that came in one go with the press.
      isRepeatable
      onChange={(option) => {
        if (isSubmitting || option === getValues('amount')) return;
        setValue('amount', option, { shouldValidate: true, shouldDirty: !isProposing });
        // On the phone the field would keep the focus, and more digits would be added to the amount.
        if (!isProposing) Keyboard.dismiss();
      }}
      // Equal shares, unless larger text needs more: "100 PLN" would break into two lines.
      tabStyle={{ flexGrow: 1, flexBasis: boxScale > 1 ? 'auto' : '20%', paddingHorizontal: 4 }}
      testID={paymentTestProps.moneyButtonGroup}
    />
  );
}
