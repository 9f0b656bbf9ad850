/*
 * Puts the deposit form on a screen and picks up a deposit named in the route. The form provider
 * surrounds the frame because the button, handed over as a prop, reads the same form as the
 * fields.
 */
import { useRoute } from '@react-navigation/core';
import { useEffect } from 'react';
import { z } from 'zod';
import { StartAmount } from '../formRules';
import { PaymentFrame } from '../status/PaymentFrame';
import { DepositButton } from './DepositButton';
import { BlikFields } from './form/BlikFields';
import { DepositFormProvider } from './form/DepositFormProvider';
import { DEPOSIT } from './process/depositView';
import { followLink } from './process/followDeposit';
import { DepositProviders } from './providers/DepositProviders';

/**
 * A malformed number is dropped instead of failing the parse: "8001" passes, while "08" and "12a"
 * become undefined.
 */
const Params = z.object({
  amount: StartAmount,
  /** A deposit that was begun elsewhere, such as in a browser. */
  transactionId: z
    .string()
    .regex(/^[1-9]\d*$/)
    .optional()
    .catch(undefined),
});

export function DepositScreen() {
  const { amount, transactionId } = Params.parse(useRoute().params ?? {});

  // Depends on the number alone, so a render with the same number does not follow the deposit
  // again.
  useEffect(() => {
    if (transactionId) followLink(transactionId);
  }, [transactionId]);

  return (
    <DepositFormProvider startAmount={amount}>
      <PaymentFrame
        view={DEPOSIT}
        title="vm_core:core.navigation.deposit"
        actionComponent={<DepositButton />}
      >
        <DepositProviders />
        <BlikFields />
      </PaymentFrame>
    </DepositFormProvider>
  );
}
