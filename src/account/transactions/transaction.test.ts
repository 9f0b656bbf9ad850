/*
 * Checks how raw transaction records are parsed and then described by sign, text, currency and
 * status. The records pass through the TransactionHistory schema first, so joining a type with its
 * offer is tested together with describeType.
 */
import {
  describeType,
  getStatusKey,
  OFFER_STATUSES,
  TRANSACTION_STATUSES,
  TransactionHistory,
} from './transaction';

const record = {
  transactionId: 1,
  regDate: 0,
  amount: 10,
  currencyCode: 'PLN',
  statusCode: 'SUCCESS',
  transactionType: 'BONUS_DEPOSIT',
};
/**
 * The changes are spread last and win over the defaults. A record that does not fit makes the
 * parse throw, which the last test relies on.
 */
const typeOf = (changes: object) => TransactionHistory.parse([{ ...record, ...changes }])[0]!;

// BET_WON with TURNOVER_BONUS is looked up as BET_WON_TURNOVER_BONUS, then without the ending. An
// empty offerType adds nothing to the type.
test.each([
  [{ offerType: 'TURNOVER_BALANCE_FREEBET' }, '+', 'BONUS_DEPOSIT_TURNOVER_BALANCE_FREEBET'],
  [{ transactionType: 'BET_PLACED', offerType: '' }, '-', 'BET_PLACED'],
  [{ transactionType: 'BET_WON', offerType: 'TURNOVER_BONUS' }, '+', 'BET_WON'],
  [{ transactionType: 'SOMETHING_NEW' }, '', 'default'],
])('%o has the sign "%s" and a text of its own', (changes, sign, text) => {
  const description = describeType(typeOf(changes).transactionType);
  expect(description.sign).toBe(sign);
  expect(description.textKey).toMatch(new RegExp(`\\.${text}$`));
});

test.each(TRANSACTION_STATUSES)(
  '%s says which way the money went, whatever it is about',
  (type) => {
    const signs = [undefined, ...OFFER_STATUSES].map(
      (offerType) =>
        describeType(typeOf({ transactionType: type, offerType }).transactionType).sign,
    );
    // Without this check, signs that are all empty would agree and pass the next line.
    expect(signs[0]).not.toBe('');
    expect(new Set(signs).size).toBe(1);
  },
);

test('a sum without its currency is in PLN', () => {
  expect(typeOf({ currencyCode: null })).toMatchObject({ amount: 10, currencyCode: 'PLN' });
});

test('what failed and what ended in an error is told alike; an unknown state fails the page', () => {
  expect(getStatusKey('FAILED')).toBe(getStatusKey('ERROR'));
  expect(() => typeOf({ statusCode: 'LOST' })).toThrow();
});
