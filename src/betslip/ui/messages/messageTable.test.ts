/*
 * Checks which text and kind a code leads to, and how the places in a text are filled.
 */
import { translate } from '@/app/i18n';
import { fillPlaces, messageEntryOf } from './messageTable';

// The last two codes are names that every plain object inherits, so a bare lookup in the table
// would find something that is not an entry.
test.each([
  ['70030051', 'betslip.70030051', 'failure'],
  ['70030011', 'betslip.70030011', 'info'],
  ['error.limit.unitStake.maximum', 'error.limit.unitStake.maximum', 'failure'],
  ['unexpected-error', 'unexpectedError', 'failure'],
  ['12345', 'unknownRefusal', 'failure'],
  ['constructor', 'unknownRefusal', 'failure'],
  ['__proto__', 'unknownRefusal', 'failure'],
])('the code %s reads as %s', (code, key, notificationType) => {
  expect(messageEntryOf(code)).toMatchObject({
    message: `sb_betSlipMessages:${key}`,
    notificationType,
  });
});

// "$&" has a meaning in a replacement string, so it shows that values are inserted literally.
test.each([
  [{ maximum: '5000.00' }, true, '5\u00A0000,00'],
  [{ maximum: 0 }, false, '0'],
  [{ maximum: '$&' }, true, '$&'],
  [{ maximum: '' }, true, '{{maximum}}'],
  [undefined, true, '{{maximum}}'],
])('%j fills a text', (data, hasAmounts, filled) => {
  const text = translate('sb_betSlipMessages:error.limit.unitStake.maximum');
  expect(fillPlaces(text, data, hasAmounts)).toBe(`Maksymalna stawka to ${filled}\u00A0PLN.`);
});
