import type { ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';
import { PaymentFormProvider } from '@/account';
import { useFocusEffect } from '@/kit/focus';
import { getMethod } from '../methods';
import {
  DepositSchema,
  DepositSchemaWithEffects,
  formatCode,
  startTerms,
  useDepositForm,
} from './depositForm';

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
      <TermsOfProvider />
      {children}
    </PaymentFormProvider>
  );
}

/**
 * Every provider has terms of its own, accepted anew after each change. Not beside their fields, which
 * are mounted anew when the phone is folded.
 */
function TermsOfProvider() {
  const { control, getValues, setValue } = useDepositForm();
  const code = useWatch({ control, name: 'selectedProvider' })?.paymentProvider;

  useFocusEffect(() => {
    setValue('voucherCode', formatCode(getValues('voucherCode'), getMethod(code).codeLength ?? 0));
    setValue('additionalData', startTerms(code), { shouldValidate: true });
  }, [code, getValues, setValue]);
  return null;
}
