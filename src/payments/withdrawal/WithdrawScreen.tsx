import { useRoute } from '@react-navigation/core';
import { z } from 'zod';
import { PaymentForm, PaymentFormProvider } from '@/account';
import { StartAmount } from '../exchange/startAmount';
import { PaymentFrame } from '../PaymentFrame';
import { WithdrawalButton } from './WithdrawalButton';
import { WithdrawalDetails } from './WithdrawalDetails';
import { WithdrawalSchema, WithdrawalSchemaWithLimits } from './withdrawalForm';
import { WithdrawalStatus } from './WithdrawalStatus';
import { useWithdrawalStore } from './withdrawalStore';

const Params = z.object({ amount: StartAmount });

export function WithdrawScreen() {
  const { amount } = Params.parse(useRoute().params ?? {});
  const isRunning = useWithdrawalStore((withdrawal) => withdrawal.isRunning);

  return (
    <PaymentFormProvider
      schema={WithdrawalSchema.extend({ amount: z.string().default(amount) })}
      resolverSchema={WithdrawalSchemaWithLimits}
    >
      <WithdrawalStatus />
      <PaymentFrame isLocked={isRunning}>
        <PaymentForm withFixedBottom actionComponent={<WithdrawalButton />}>
          <WithdrawalDetails />
        </PaymentForm>
      </PaymentFrame>
    </PaymentFormProvider>
  );
}
