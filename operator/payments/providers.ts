/*
 * Holds the list of payment providers and turns it into the records that the app receives. The
 * payment calls look providers up here by id, and `isDeposit` together with `isBlik` decides what
 * a payment must contain.
 */
import type { TransactionType } from '../account/transactions';
import type { Forms } from '../frame/forms';

export type Provider = { id: number; name: string; code: TransactionType; isDeposit: boolean };

export const MIN_AMOUNT = 20;

/**
 * The id also serves as the place in the list, and id 1 is the default. Two providers are named
 * BLIK, so the name does not identify one; the id or the code does.
 */
export const PROVIDERS: Provider[] = [
  { id: 1, name: 'Przelew online', code: 'PRZELEWY_24_DEPOSIT', isDeposit: true },
  { id: 2, name: 'BLIK', code: 'PRZELEWY_24_BLIK_DEPOSIT', isDeposit: true },
  { id: 3, name: 'Szybki przelew', code: 'TPAY_DEPOSIT', isDeposit: true },
  { id: 4, name: 'BLIK', code: 'TPAY_BLIK_DEPOSIT', isDeposit: true },
  { id: 5, name: 'Przelew na konto', code: 'BANK_PAYOUT', isDeposit: false },
  { id: 6, name: 'Przelew ekspresowy', code: 'PRZELEWY_24_PAYOUT', isDeposit: false },
];

/**
 * Holds for ids 2 and 4. The code decides, not the name.
 */
export const isBlik = ({ code }: Provider) => code.endsWith('_BLIK_DEPOSIT');

/** All have a place in the list, or none: then they stand in the order of the answer. */
export function providerRecords(forms: (id: string) => Forms) {
  return PROVIDERS.map(({ id, name, code, isDeposit }) => {
    const settings = {
      order: id,
      amounts: ['20', '50', '100', '200'],
      isDefault: id === 1,
      visible: true,
    };
    // `limits` and the record use a form of the provider's own, so they may differ between
    // providers. `settings` uses one name for all of them.
    const own = forms(`provider ${id}`);
    const record = {
      providerId: id,
      providerName: name,
      paymentProvider: code,
      settings: forms('providers').lean(settings, ['order', 'amounts', 'isDefault', 'visible']),
      limits: own.lean({ minAmount: MIN_AMOUNT }, ['minAmount']),
      isDeposit,
      currencies: ['PLN'],
      active: true,
    };
    return own.lean(record, ['limits']);
  });
}
