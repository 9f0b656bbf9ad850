/*
 * Checks which values a query finds, in the order of the items.
 */
import { findSelectItems } from './selectItems';

const COUNTRIES = { PL: 'Polska', LV: 'ŁOTWA', KN: 'St. Kitts (Nevis)', AT: 'Austria' };

// "ST" also finds "Austria", as a match may start mid-word; ".*" is plain text.
test.each([
  ['', ['PL', 'LV', 'KN', 'AT']],
  ['łot', ['LV']],
  ['ST', ['KN', 'AT']],
  ['st.', ['KN']],
  ['(', ['KN']],
  ['Polska ', ['PL']],
  ['.*', []],
])('searching "%s" finds %j', (query, values) => {
  expect(findSelectItems(COUNTRIES, query).map(({ value }) => value)).toEqual(values);
});
