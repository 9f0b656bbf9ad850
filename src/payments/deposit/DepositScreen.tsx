import { useRoute } from '@react-navigation/core';
import { useEffect } from 'react';
import { z } from 'zod';
import { PaymentForm } from '@/account';
import { StartAmount } from '../exchange/startAmount';
import { PaymentFrame } from '../PaymentFrame';
import { BlikFields } from './form/BlikFields';
import { DepositButton } from './form/DepositButton';
import { DepositFormProvider } from './form/DepositFormProvider';
import { useDepositStore } from './process/depositStore';
import { followDeposit } from './process/followDeposit';
import { DepositProviders } from './providers/DepositProviders';
import { DepositStatus } from './status/DepositStatus';

const Params = z.object({
  amount: StartAmount,
  /** A deposit that was begun elsewhere, such as in a browser. */
  transactionId: z.string().optional().catch(undefined),
});

export function DepositScreen() {
  const { amount, transactionId } = Params.parse(useRoute().params ?? {});
  const isStarting = useDepositStore(({ deposit }) => deposit.step === 'starting');

  useEffect(() => {
    if (transactionId) void followDeposit(transactionId);
  }, [transactionId]);

  return (
    <DepositFormProvider startAmount={amount}>
      <DepositStatus />
      <PaymentFrame isLocked={isStarting}>
        <PaymentForm
          withFixedBottom
          actionComponent={<DepositButton />}
          additionalActionComponent={<BlikFields />}
        >
          <DepositProviders />
        </PaymentForm>
      </PaymentFrame>
    </DepositFormProvider>
  );
}
