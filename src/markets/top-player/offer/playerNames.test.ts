/*
 * Runs every sample through both the split into first and last name and the joined form.
 */
import { name } from '@/offer/testing/records';
import { formatName, getFormattedPlayerName } from './playerNames';

test.each([
  ['Nowak, Jan', 'Jan', 'Nowak', 'Jan Nowak'],
  ['van der Berg , Jan, Jr', 'Jan Jr', 'van der Berg', 'Jan Jr van der Berg'],
  ['Nowak Jan Maria', 'Jan Maria', 'Nowak', 'Jan Maria Nowak'],
  ['Tiago', '', 'Tiago', 'Tiago'],
  [', Jan', 'Jan', '', ', Jan'],
  ['', '', '', ''],
])('"%s" is split and shown', (text, firstName, lastName, shown) => {
  expect(formatName(text)).toEqual({ firstName, lastName });
  // A sample that expects no shown text gets the default name '?' instead.
  expect(getFormattedPlayerName({ id: '1', name: name('?', { pl: text }) }, 'pl')).toBe(
    shown || '?',
  );
});
