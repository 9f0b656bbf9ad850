/*
 * Sets up the withdrawal form and hands it to the shared payment frame, with the withdrawal's own
 * view, button and details. The amount passed with the route becomes the default of the form's
 * `amount`.
 */
import { useRoute } from '@react-navigation/core';
import { z } from 'zod';
import { PaymentFormProvider } from '@/account';
import { StartAmount } from '../formRules';
import { PaymentFrame } from '../status/PaymentFrame';
import { WithdrawalButton } from './WithdrawalButton';
import { WithdrawalDetails } from './WithdrawalDetails';
import { WithdrawalSchema, WithdrawalSchemaWithLimits } from './withdrawalForm';
import { WITHDRAWAL } from './withdrawalView';

const Params = z.object({ amount: StartAmount });

export function WithdrawScreen() {
  // A route opened without params gives undefined, which `z.object` refuses; the empty object
  // leaves a missing amount to `StartAmount`.
  const { amount } = Params.parse(useRoute().params ?? {});

  return (
    <PaymentFormProvider
      schema={WithdrawalSchema.extend({ amount: z.string().default(amount) })}
      resolverSchema={WithdrawalSchemaWithLimits}
    >
      <PaymentFrame
        view={WITHDRAWAL}
        title="vm_core:core.navigation.withdraw"
        actionComponent={<WithdrawalButton />}
        aside={<WithdrawalDetails />}
      />
    </PaymentFormProvider>
  );
}
