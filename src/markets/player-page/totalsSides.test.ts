/*
 * Checks which source decides the side of a selection when the dictionary, the kind and the name
 * disagree or are absent.
 */
import { name } from '@/offer/testing/records';
import { marketType } from '../testing/lines';
import { getSelectionSide } from './totalsSides';

/**
 * Entry `a` names a side, so it overrules kind 12. Entry `b` names none, so kind 13 decides.
 */
const TYPE = marketType('236', {}, { a: 'Poniżej {total}', b: 'Yes' });

test.each([
  [{ id: 'a', typeId: '12', name: name('Over') }, 'under'],
  [{ id: 'b', typeId: '13', name: name('Over') }, 'under'],
  [{ id: 'c', typeId: '12' }, 'over'],
  [{ id: 'c', typeId: '13', ordinal: 0 }, 'over'],
  [{ id: 'c', ordinal: 1 }, 'under'],
  [{ id: 'c', name: name('2+', { pl: 'Ponad 1' }) }, 'over'],
  [{ id: 'c', name: name('Exactly 2') }, undefined],
])('%j is on the side %s', (selection, side) => {
  expect(getSelectionSide(selection, TYPE)).toBe(side);
});
