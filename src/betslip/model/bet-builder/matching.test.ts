/*
 * Checks how specifier texts are split into pairs, and when a market's line agrees with a market
 * id and separately given values.
 */
import { doesEventMarketMatchSpecifiers, parseSpecifiers } from './matching';

// Only the first '=' divides a piece, so 'a=1=2' gives '1=2'. A piece that starts with '=' stays
// whole, as a key without a value.
test.each([
  ['total=2.5|hcp=-1#period', { total: '2.5', hcp: '-1', period: '' }],
  ['a=1=2||=x', { a: '1=2', '=x': '' }],
  ['', {}],
])('"%s" is read piece by piece', (text, expected) => {
  expect(Object.fromEntries(parseSpecifiers(text))).toEqual(expected);
});

test.each<[string | null, string, Record<string, string>, boolean]>([
  [null, '#1', {}, true],
  [null, '#18#total=2.5', {}, false],
  [null, '#18', { total: '2.5' }, false],
  ['total=2.5', '#18#total=2.5', {}, true],
  ['total=2', '#18#total=2.5', {}, false],
  ['total=2.5', '#18#subtotal=2.5', {}, false],
  ['total=2.5', '#18', { total: '2.5', period: '1' }, true],
  ['total=2.5', '#18#total=2.5', { total: '3.5' }, false],
  ['total=2.5|period=2', '#68#period=1', { total: '2.5' }, false],
])('the line %s against the market %s with %j: %s', (specifiers, tail, values, expected) => {
  const marketId = `of#op:match:1${tail}`;
  expect(doesEventMarketMatchSpecifiers({ specifiers }, marketId, values)).toBe(expected);
});
