import { useRoute } from '@react-navigation/core';
import { z } from 'zod';
import { PaymentForm, PaymentFormProvider } from '@/account';
import { Box } from '@/kit/ui';
import { StartAmount } from '../exchange/startAmount';
import { AccountStatusInfo } from './AccountStatusInfo';
import { WithdrawalBankAccount } from './WithdrawalBankAccount';
import { WithdrawalButton } from './WithdrawalButton';
import { WithdrawalSchema, WithdrawalSchemaWithLimits } from './withdrawalForm';
import { WithdrawalStatus } from './WithdrawalStatus';

const Params = z.object({ amount: StartAmount });

export function WithdrawScreen() {
  const { amount } = Params.parse(useRoute().params ?? {});

  return (
    <PaymentFormProvider
      schema={WithdrawalSchema.extend({ amount: z.string().default(amount) })}
      resolverSchema={WithdrawalSchemaWithLimits}
    >
      <WithdrawalStatus />
      <Box className="w-full max-w-[514px] flex-1 self-center">
        <PaymentForm withFixedBottom actionComponent={<WithdrawalButton />}>
          <WithdrawalBankAccount />
          <AccountStatusInfo />
        </PaymentForm>
      </Box>
    </PaymentFormProvider>
  );
}
