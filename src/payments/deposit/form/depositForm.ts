/*
 * Defines the values of the deposit form and when they may be sent. The plain schema supplies
 * shape and defaults; the refined one adds checks that depend on the chosen provider. formatCode
 * and startTerms bring the values in line with those checks when the provider changes.
 */
import { z } from 'zod';
import { PaymentSchema, readAmount, SelectedProviderSchema, usePaymentForm } from '@/account';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { SILENT } from '../../formRules';
import { getMethod } from '../methods';

export const DepositSchema = PaymentSchema.extend({
  selectedProvider: SelectedProviderSchema.nullable().default(null),
  additionalData: z.object({ regulationAccept: z.boolean().optional() }).default({}),
  /** The BLIK code. */
  voucherCode: z.string().default(''),
});
export type DepositValues = z.output<typeof DepositSchema>;

export const DepositSchemaWithEffects = DepositSchema.superRefine((values, { addIssue }) => {
  const { selectedProvider, voucherCode, additionalData } = values;
  const amount = readAmount(values.amount);
  const min = selectedProvider?.limits?.minAmount;
  // Zero stays silent only where the provider has no minimum. With a minimum of 10, both 0 and 5
  // reach the next branch and get its message.
  if (amount === undefined || (amount === 0 && !min)) {
    addIssue({ code: 'custom', path: ['amount'], message: SILENT });
  } else if (min && amount < min) {
    const message = `vm_common:account.balance.deposit.validation.min|min:${getCurrencyFormat(min)}|currency:${CURRENCY.PLN}`;
    addIssue({ code: 'custom', path: ['amount'], message });
  }

  // An unknown provider has length 0 and no terms, so neither check holds it back. Missing terms
  // are reported only once the code is long enough.
  const { codeLength = 0, terms } = getMethod(selectedProvider?.paymentProvider);
  if (voucherCode.length < codeLength)
    addIssue({ code: 'custom', path: ['voucherCode'], message: SILENT });
  else if (terms && !additionalData.regulationAccept)
    addIssue({ code: 'custom', path: ['additionalData', 'regulationAccept'], message: SILENT });
});

/**
 * Strips before it cuts, so "123 456" with length 6 keeps all six digits. Length 0 gives an empty
 * code.
 */
export const formatCode = (text: string, length: number) =>
  text.replace(/\D/g, '').slice(0, length);

/** A payment method without terms of its own counts as accepted from the start. */
export const startTerms = (providerCode: string | undefined) => ({
  regulationAccept: !getMethod(providerCode).terms,
});

export const useDepositForm = () => usePaymentForm<DepositValues>();
