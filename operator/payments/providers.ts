import type { TransactionType } from '../account/transactions';
import type { Forms } from '../frame/forms';

export type Provider = { id: number; name: string; code: TransactionType; isDeposit: boolean };

export const MIN_AMOUNT = 20;

export const PROVIDERS: Provider[] = [
  { id: 1, name: 'Przelew online', code: 'PRZELEWY_24_DEPOSIT', isDeposit: true },
  { id: 2, name: 'BLIK', code: 'PRZELEWY_24_BLIK_DEPOSIT', isDeposit: true },
  { id: 3, name: 'Szybki przelew', code: 'TPAY_DEPOSIT', isDeposit: true },
  { id: 4, name: 'BLIK', code: 'TPAY_BLIK_DEPOSIT', isDeposit: true },
  { id: 5, name: 'Przelew na konto', code: 'BANK_PAYOUT', isDeposit: false },
  { id: 6, name: 'Przelew ekspresowy', code: 'PRZELEWY_24_PAYOUT', isDeposit: false },
];

export const isBlik = ({ code }: Provider) => code.endsWith('_BLIK_DEPOSIT');

export function providerRecord({ id, name, code, isDeposit }: Provider, forms: Forms) {
  const settings = {
    order: id,
    amounts: ['20', '50', '100', '200'],
    isDefault: id === 1,
    visible: true,
  };
  const record = {
    providerId: id,
    providerName: name,
    paymentProvider: code,
    settings: forms.lean(settings, ['order', 'amounts', 'isDefault', 'visible']),
    limits: forms.lean({ minAmount: MIN_AMOUNT }, ['minAmount']),
    isDeposit,
    currencies: ['PLN'],
    active: true,
  };
  return forms.lean(record, ['limits']);
}
