/*
 * Merges two answers, one with a null icon and one with a null detail, and checks the paths, their
 * order and names.
 */
import { mergeDetails } from './details';

test('a node whose detail cannot be read keeps its path, and costs no other its name', () => {
  const golf = { name: 'Golf', icon: 'golf' };
  const tenis = { name: 'Tenis', icon: null };
  const details = mergeDetails([{ golf, tenis }, { 'golf/swiat': null }]);
  expect([...details].map(([path, { name }]) => [path, name])).toEqual([
    ['golf', 'Golf'],
    ['tenis', 'Tenis'],
    ['golf/swiat', ''],
  ]);
});
