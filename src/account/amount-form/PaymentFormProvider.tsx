import { zodResolver } from '@hookform/resolvers/zod';
import type { ReactNode } from 'react';
import { FormProvider, useForm, useFormContext, type FieldValues } from 'react-hook-form';
import type { z } from 'zod';
import { schemaDefaults } from '@/app/formDefaults';
import { PaymentSchema, type PaymentValues } from './amount';

interface PaymentFormProviderProps {
  /** Fields beside the amount, or in its place. Their defaults are read once. */
  schema?: z.ZodObject;
  /** Rules that need more than one field. */
  resolverSchema?: z.ZodType<FieldValues, FieldValues>;
  children: ReactNode;
}

/** The state of a form about an amount of money. It is checked on every change. */
export function PaymentFormProvider({
  schema,
  resolverSchema,
  children,
}: PaymentFormProviderProps) {
  const fields = PaymentSchema.extend(schema?.shape ?? {});
  const form = useForm<FieldValues>({
    mode: 'onChange',
    defaultValues: schemaDefaults(fields),
    resolver: zodResolver(resolverSchema ?? fields),
  });
  // Handed on separately: `form` stays the same object when its state changes, so its readers would
  // not render again.
  const { formState } = form;

  return (
    <FormProvider {...form} formState={formState}>
      {children}
    </FormProvider>
  );
}

/** The form around the caller. A caller that adds fields names the type of all values. */
export function usePaymentForm<Values extends PaymentValues = PaymentValues>() {
  return useFormContext<Values>();
}
