import type { TransactionType } from '../account/transactions';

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

export function providerRecord({ id, name, code, isDeposit }: Provider) {
  return {
    providerId: id,
    providerName: name,
    paymentProvider: code,
    settings: {
      order: id,
      amounts: ['20', '50', '100', '200'],
      isDefault: id === 1,
      visible: true,
    },
    limits: { minAmount: MIN_AMOUNT },
    isDeposit,
    currencies: ['PLN'],
    active: true,
  };
}
