/*
 * Checks the count rules by typing, by leaving the field and by stepping, starting from a field
 * that held 5 and has just gained the focus.
 */
import { typeEdit, type NumberEdit } from '@/ui/amount-input/numberEdit';
import { countRules, stepCount } from './countRules';

const limits = { min: 1, max: 20, defaultValue: '2' };
const rules = countRules(limits);
const justFocusedOnFive = { text: '', previous: '5', isFocused: true };
const type = (edit: NumberEdit, typed: string) => typeEdit(edit, typed, rules.read);

test.each([
  ['007', '7'],
  ['00', '0'],
  ['25', '25'],
  ['1a-2', '12'],
  ['1,5', '1.'],
  ['abc', ''],
  ['0123456789012345678901234', '123456789012345678901234'],
])('typing "%s" gives "%s"', (typed, text) => {
  expect(type(justFocusedOnFive, typed).text).toBe(text);
});

// A typed 7 clears the remembered 5, so emptying the field then gives the default, 2. A 0 stays
// although `min` is 1, since leaving does not clamp.
test.each([
  [[], '5'],
  [['x'], '5'],
  [['0'], '0'],
  [['7', ''], '2'],
  [['7', 'x'], '7'],
  [['1', '1,', '1,5'], '1'],
])('a count of 5 that is left after the texts %j becomes %s', (texts, settled) => {
  expect(rules.settle(texts.reduce(type, justFocusedOnFive))).toBe(settled);
});

test('an empty field without a default falls back to the least count', () => {
  expect(countRules({ min: 1, max: 20 }).settle({ ...justFocusedOnFive, previous: '' })).toBe('1');
});

// Only the result is clamped: 19 + 5 = 24 and 25 - 1 = 24 both become 20.
test.each([
  ['', 1, '6'],
  ['3', -1, '2'],
  ['19', 5, '20'],
  ['25', -1, '20'],
  ['0', 1, '1'],
  ['9'.repeat(25), -1, '20'],
])('a step from "%s" by %d gives %s', (text, by, stepped) => {
  expect(stepCount({ ...justFocusedOnFive, text }, by, limits).text).toBe(stepped);
});
