/*
 * Checks how names are made from templates, cleaned for small places, and how selections are
 * ordered by price. Most cases go through one shared Polish event with two players and a best-of
 * value, so the arguments, the arithmetic and the formatting are tested together.
 */
import { Event } from '../event';
import { item, name } from '../testing/records';
import { removeDynamicPlaceholders, removePlayerFromName, sortSelectionsByPrice } from '.';

const UNKNOWN = 'Nieznana nazwa';

const event = new Event(
  item(1, {
    fixture: {
      players: [
        { id: 'sr:player:7', name: name('Nowak, Jan') },
        { id: 'sr:player:9', name: name('Vinicius Junior') },
      ],
      exProperties: { BR_BEST_OF: '5' },
    },
  }),
  'pl',
);

// The word for a draw goes in before the placeholders are filled, so "Team X" keeps its X, and
// only the first lone X is replaced. Arithmetic works on the specifier's text: with total 2.5,
// (2.5-0.5)*2/4 gives 1, and with hcp -1.5, 1-hcp*2 gives 4. The sum 0.1+0.2 must read 0.3,
// without the usual floating-point tail. Whatever cannot be computed or filled gives the unknown
// name.
test.each<[string, Record<string, string> | undefined, string]>([
  ['{competitor1} / X / {competitor2}', { competitor1: 'overwritten' }, 'Iskra / Remis / Team X'],
  ['1X2, X or X', undefined, '1X2, Remis or X'],
  ['{event} of {fixtureBrBestOf}', undefined, 'Iskra vs. Team X of 5'],
  ['{player} <b>{total}', { player: 'sr:player:7', total: '1.5' }, 'Jan Nowak <b>1.5'],
  ['{player}', { player: 'sr:player:8' }, 'sr:player:8'],
  ['{player}', { player: 'sr:player:9' }, 'Vinicius Junior'],
  ['{(total+1)} {((total-0.5)*2/4)}', { total: '2.5' }, '3.5 1'],
  ['{(-hcp)} {(1-hcp*2)}', { hcp: '-1.5' }, '1.5 4'],
  ['{(total+0.2)}', { total: '0.1' }, '0.3'],
  ['{(total+1)}', undefined, UNKNOWN],
  ['{(total/0)}', { total: '1' }, UNKNOWN],
  ['{(total+)}', { total: '1' }, UNKNOWN],
  ['{(total)}', { total: 'Math.max(1,2)' }, UNKNOWN],
  ['{missing}', {}, UNKNOWN],
])('%p with %j reads %p', (template, specifiers, expected) => {
  expect(event.getNameWithArguments(template, specifiers)).toBe(expected);
});

test("the language's template is used unless it is empty, and the last matching case wins", () => {
  const cases = [
    { expression: '1', value: 'early' },
    { expression: '1', value: 'first' },
    { expression: '2', value: 'second' },
  ];
  // Period "1" matches "early" and then "first", which overwrites it; "second" has another
  // expression. An empty Polish text falls back to the template passed as the first argument.
  const special = [{ name: 'period', targetName: 'half', action: 'match', cases }];
  const nameWith = (pl: string) =>
    event.getNameWithArguments('{half} half', { period: '1' }, special, { pl });

  expect([nameWith('połowa: {half}'), nameWith('')]).toEqual(['połowa: first', 'first half']);
});

test('an event names things in its own language, whatever that of the app is', () => {
  // The same record read as English: the competitor's name, the template and the word for a draw
  // must all change together.
  const english = new Event(event.event, 'en');
  expect(english.getNameWithArguments('', {}, [], { en: '{competitor1} or X' })).toBe(
    'Spark or Draw',
  );
});

test('names are cleaned of placeholders for small places', () => {
  expect(removePlayerFromName('{player} -  shots  on goal')).toBe('Shots on goal');
  // Without a dash after it the placeholder stays, since the pattern needs both.
  expect(removePlayerFromName('{player} shots')).toBe('{player} shots');
  expect(['{a} total {b}goals', '{a}'].map(removeDynamicPlaceholders)).toEqual(['Total goals', '']);
});

test('selections sort by the price shown', () => {
  // The keys compared are, in order, the largest number, 10, 3 and 2. A segment price goes before
  // the plain one, so 1.1 sorts as 3, but a zero there is passed over and the last selection sorts
  // as 2.
  const selections = [
    {},
    { price: '10' },
    { price: 1.1, segments: { DEFAULT: { price: '3' } } },
    { price: 2, segments: { DEFAULT: { price: 0 } } },
  ];
  expect(sortSelectionsByPrice(selections).map(({ price }) => price)).toEqual([
    2,
    1.1,
    '10',
    undefined,
  ]);
});
