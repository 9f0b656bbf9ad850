import type { ReactNode } from 'react';
import { z } from 'zod';
import { PaymentFormProvider } from '@/account';
import { DepositSchema, DepositSchemaWithEffects } from './depositForm';

interface Props {
  startAmount: string;
  children: ReactNode;
}

export function DepositFormProvider({ startAmount, children }: Props) {
  return (
    <PaymentFormProvider
      schema={DepositSchema.extend({ amount: z.string().default(startAmount) })}
      resolverSchema={DepositSchemaWithEffects}
    >
      {children}
    </PaymentFormProvider>
  );
}
