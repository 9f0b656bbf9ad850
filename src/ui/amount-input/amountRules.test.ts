/*
 * Checks the amount rules through the same edit functions that the field uses: one text at a time,
 * whole sequences up to leaving the field, the first text, and a value that comes back from the
 * caller.
 */
import { amountRules } from './amountRules';
import { focusEdit, restingEdit, typeEdit, type NumberEdit } from './numberEdit';

const rules = amountRules('10.00');
/**
 * The text is set by hand, so `previous` still holds 25.00, which typing would have cleared.
 */
const focused = (text: string) => ({ ...focusEdit(restingEdit('25.00')), text });
const type = (edit: NumberEdit, typed: string) => typeEdit(edit, typed, rules.read);

test.each([
  ['', '0', '0'],
  ['0', '0,5', '0.5'],
  ['0', '01', '1'],
  ['0', '00', '0'],
  ['100', '00', '0'],
  ['1000', '000,5', '0.5'],
  ['12', '12,', '12.'],
  ['12', '12.34', '12.34'],
  ['', ',', '0.'],
  ['', ',5', '0.5'],
  ['5', '', ''],
  ['12.34', '12,345', '12.34'],
  ['1.2', '1,2,3', '1.2'],
  ['7', '7-', '7'],
  ['1', '1e5', '15'],
  ['', '1 000 zł', '1000'],
  ['', '1 000,50 zł', '1000.50'],
  ['', '1.000,50', '1000.50'],
])('with "%s" in the field, "%s" is taken as "%s"', (before, typed, after) => {
  expect(type(focused(before), typed).text).toBe(after);
});

test.each(['-', ' ', 'zł', 'Infinity'])('"%s" changes nothing', (typed) => {
  // `toBe` asks for the very same object: a refused text leaves `previous` alone too.
  for (const edit of [focused(''), focused('7')]) expect(type(edit, typed)).toBe(edit);
});

// A typed 5 clears the remembered 25.00, so emptying the field afterwards settles on the default,
// 10.00. A lone "-" is refused, and 25.00 comes back.
test.each([
  [[], '25.00'],
  [['7'], '7.00'],
  [['0', '01'], '1.00'],
  [['3', '3,'], '3.00'],
  [['5', ''], '10.00'],
  [['-'], '25.00'],
  [['5', '', '-'], '10.00'],
  [[',', '0,5', '0,50'], '0.50'],
  [['1111111111111111111111'], '1111111111111111111111.00'],
])('a stake of 25 that is left after the texts %j becomes %s', (texts, settled) => {
  expect(rules.settle(texts.reduce(type, focused('')))).toBe(settled);
});

test('a field without a default falls back to zero', () => {
  expect(amountRules().settle(restingEdit(''))).toBe('0.00');
});

test.each([
  ['', '0.00'],
  ['12.5', '12.50'],
  ['12,5', '12.50'],
])('a new field with the value "%s" holds %s', (value, text) => {
  expect(rules.start(value)).toBe(text);
});

// "12" equals "12." as a number, and an empty value counts as 0, so both pass for echoes of the
// typed text.
test.each([
  ['12.', '12', '12.'],
  ['0', '', '0'],
  ['12.', '50', '50'],
  ['', '25', '25'],
])('while "%s" is being typed, the value "%s" of the caller leaves "%s"', (typed, value, text) => {
  expect(rules.follow(focused(typed), value).text).toBe(text);
});
