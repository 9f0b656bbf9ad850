/*
 * Checks in both languages that the priority countries lead the list and the rest follow the
 * language's own alphabet.
 */
import { listCountries } from './countries';

test('the countries of most customers come first, the others by their names', () => {
  expect(Object.values(listCountries('en')).slice(0, 3)).toEqual(['Poland', 'Ukraine', 'Belarus']);
  const polish = Object.values(listCountries('pl'));
  // Nine codes have priority, so index 8 is the last of them.
  expect(polish.slice(8, 11)).toEqual(['Azerbejdżan', 'Afganistan', 'Albania']);
  expect(polish[polish.indexOf('Łotwa') - 1]).toBe('Luksemburg');
});
