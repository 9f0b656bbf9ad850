import { useEffect, useEffectEvent } from 'react';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';
import { type PaymentValues, usePaymentForm } from '@/account';
import { formatCurrencyNumber } from '@/app/format';
import type { SelectedProvider } from './schemas';

/** The amount that a link asks for, as if it were typed. The balance card sends 0 for none. */
export const StartAmount = z
  .string()
  .catch('')
  .transform((text) => (Number(text) ? formatCurrencyNumber()(text) : ''));

type FormWithProvider = PaymentValues & { selectedProvider: SelectedProvider | null };

/**
 * Raises the amount that the form itself proposes to the least that the provider takes, unless the
 * customer is in the field by then: what they type would be added to the new amount.
 */
export function useStartAmount() {
  const { control, formState, getValues, setValue } = usePaymentForm<FormWithProvider>();
  const min = useWatch({ control, name: 'selectedProvider' })?.limits?.minAmount ?? 0;
  const { defaultValues, dirtyFields, touchedFields } = formState;
  const isProposal = !defaultValues?.amount && !dirtyFields.amount && !touchedFields.amount;

  const raise = useEffectEvent(() => {
    const amount = getValues('amount');
    if (isProposal && amount !== '' && Number(amount) < min)
      setValue('amount', String(min), { shouldValidate: true, shouldDirty: true });
  });
  useEffect(() => raise(), [min]);
}
