import { PaymentSchema, readAmount, SelectedProviderSchema, usePaymentForm } from '@/account';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { balanceSelector, BalanceType, useBalanceStore } from '@/session/balance';
import { SILENT } from '../formRules';

export const WithdrawalSchema = PaymentSchema.extend({
  selectedProvider: SelectedProviderSchema.nullable().default(null),
});
export type WithdrawalValues = ReturnType<typeof WithdrawalSchema.parse>;

/** The balance is that of the moment: when it changes, the form is not judged anew. */
export const WithdrawalSchemaWithLimits = WithdrawalSchema.superRefine(
  ({ amount, selectedProvider }, { addIssue }) => {
    const max = balanceSelector(BalanceType.MAIN)(useBalanceStore.getState());
    const min = selectedProvider?.limits?.minAmount ?? 0;
    const value = readAmount(amount);
    if (!value) return addIssue({ code: 'custom', path: ['amount'], message: SILENT });
    if (!max || (value >= min && value <= max)) return;

    const bounds = `min:${getCurrencyFormat(min)}|max:${getCurrencyFormat(max)}`;
    addIssue({
      code: 'custom',
      path: ['amount'],
      message: `vm_common:account.balance.withdraw.validation.minMax|${bounds}|currency:${CURRENCY.PLN}`,
    });
  },
);

export const useWithdrawalForm = () => usePaymentForm<WithdrawalValues>();
