import { z } from 'zod';
import { PaymentSchema, readAmount, usePaymentForm } from '@/account';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { SelectedProviderSchema } from '../../exchange/schemas';
import { isBlik } from '../providers/depositProviders';

export const BLIK_LENGTH = 6;

/** Marks a field as invalid and shows nothing: the button waits, and that is enough. */
const SILENT = ' ';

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
  if (amount !== undefined && min && amount < min) {
    const message = `vm_common:account.balance.deposit.validation.min|min:${getCurrencyFormat(min)}|currency:${CURRENCY.PLN}`;
    addIssue({ code: 'custom', path: ['amount'], message });
  }

  if (!isBlik(selectedProvider?.paymentProvider)) return;
  if (voucherCode.length < BLIK_LENGTH)
    addIssue({ code: 'custom', path: ['voucherCode'], message: SILENT });
  else if (!additionalData.regulationAccept)
    addIssue({ code: 'custom', path: ['additionalData', 'regulationAccept'], message: SILENT });
});

export const formatBlikCode = (text: string) => text.replace(/\D/g, '').slice(0, BLIK_LENGTH);

/** The terms are BLIK's alone: every other provider has them accepted from the start. */
export const startTerms = (providerCode: string | undefined) => ({
  regulationAccept: !isBlik(providerCode),
});

export const useDepositForm = () => usePaymentForm<DepositValues>();
