import { PaymentProviders } from '@/account';
import { schemaDefaults } from '@/app/formDefaults';
import { BalanceType, useBalanceStore } from '@/session/balance';
import { DepositSchema, DepositSchemaWithEffects } from './deposit/form/depositForm';
import { listDepositChoices } from './deposit/providers/depositProviders';
import { WithdrawalSchemaWithLimits } from './withdrawal/withdrawalForm';

const provider = (paymentProvider: string, minAmount?: number) => ({
  providerId: 1,
  paymentProvider,
  limits: { minAmount },
});
const TRANSFER = provider('TPAY_DEPOSIT', 20);
const BLIK = provider('TPAY_BLIK_DEPOSIT');

/** The invalid fields, each with its message. */
function faultsOf(schema: typeof DepositSchemaWithEffects | typeof WithdrawalSchemaWithLimits) {
  return (values: object) =>
    schema
      .safeParse(values)
      .error?.issues.map(({ path, message }) => `${path.join('.')} ${message}`.trim()) ?? [];
}

test.each([
  ['below the smallest amount', { amount: '19.99', selectedProvider: TRANSFER }, ['amount']],
  ['the smallest amount', { amount: '20', selectedProvider: TRANSFER }, []],
  ['no amount', { amount: '', selectedProvider: TRANSFER }, ['amount']],
  ['no digit', { amount: '.', selectedProvider: TRANSFER }, ['amount']],
  [
    'a short BLIK code',
    { amount: '20', selectedProvider: BLIK, voucherCode: '12345' },
    ['voucherCode'],
  ],
  [
    'BLIK without its terms',
    { amount: '20', selectedProvider: BLIK, voucherCode: '123456' },
    ['additionalData.regulationAccept'],
  ],
  [
    'BLIK with all it needs',
    {
      amount: '20',
      selectedProvider: BLIK,
      voucherCode: '123456',
      additionalData: { regulationAccept: true },
    },
    [],
  ],
])('a deposit with %s', (_, values, fields) => {
  const faults = faultsOf(DepositSchemaWithEffects)({
    ...schemaDefaults(DepositSchema),
    ...values,
  });
  expect(faults.map((fault) => fault.split(' ')[0])).toEqual(fields);
  if (values.amount === '19.99')
    expect(faults[0]).toContain('validation.min|min:20,00|currency:PLN');
});

test.each([
  ['10', 100, 'min:20,00|max:100,00'],
  ['150', 100, 'min:20,00|max:100,00'],
  ['20', 100, undefined],
  ['100', 100, undefined],
  ['.', 100, 'amount'],
  ['10', 0, undefined],
])('a withdrawal of "%s" from %d PLN', (amount, balance, bounds) => {
  useBalanceStore.getState().setBalances({ [BalanceType.MAIN]: { amount: balance } });
  const faults = faultsOf(WithdrawalSchemaWithLimits)({ amount, selectedProvider: TRANSFER });
  expect(faults).toEqual(bounds ? [expect.stringContaining(bounds)] : []);
});

test('the ways to pay in keep the operator’s order, with the names that customers know', () => {
  const record = (paymentProvider: string, order?: number, changes?: object) => ({
    ...provider(paymentProvider),
    providerName: `Server's ${paymentProvider}`,
    settings: { order },
    isDeposit: true,
    active: true,
    ...changes,
  });
  const providers = PaymentProviders.parse([
    record('NEW_WAY'),
    record('TPAY_DEPOSIT', 3),
    record('BANK_PAYOUT', 1, { isDeposit: false }),
    record('PRZELEWY_24_DEPOSIT', 2, { active: false }),
    record('TPAY_BLIK_DEPOSIT', 1, { providerName: null }),
  ]);
  const namesOf = (list: typeof providers) => listDepositChoices(list).map(({ name }) => name);
  expect(namesOf(providers)).toEqual(['BLIK', 'Tpay', "Server's NEW_WAY"]);

  const both = PaymentProviders.parse([
    record('PRZELEWY_24_BLIK_DEPOSIT', 1),
    record('TPAY_BLIK_DEPOSIT', 2),
  ]);
  expect(namesOf(both)).toEqual(['BLIK (Przelewy24)', 'BLIK (Tpay)']);
});
