/*
 * Checks the odds, the lock and the name that a `Selection` gives. The first table varies the
 * record and the market's state. The second sends one set of templates through the rendering
 * strategies for a Polish event, so expected names are Polish where the dictionary knows a draw.
 */
import { translate } from '@/app/i18n';
import { Event } from '@/offer/event';
import type { SelectionRecord } from '@/offer/records';
import { item, marketType, name } from '@/offer/testing/records';
import { Selection } from './Selection';

// A price of 1.009 is still reported as odds, yet it is locked, while 1.01 is open. An empty
// segment price counts as 0 and gives way to the plain 2; "soon" is no number, so there are no
// odds at all.
test.each<[Partial<SelectionRecord>, string | null, number | undefined, boolean]>([
  [{ price: '1.01' }, 'OPEN', 1.01, false],
  [{ price: 1.009 }, 'OPEN', 1.009, true],
  [{ price: 2, segments: { DEFAULT: { price: '1.50' } } }, 'OPEN', 1.5, false],
  [{ price: 2, segments: { DEFAULT: { price: '' } } }, 'OPEN', 2, false],
  [{ price: 'soon' }, 'OPEN', undefined, true],
  [{ price: 2, isActive: false }, 'OPEN', 2, true],
  [{ price: 2 }, 'SUSPENDED', 2, true],
  [{ price: 2 }, 'FROZEN', 2, true],
  [{ price: 2 }, null, 2, true],
])('%j in a market that is %s', (fields, state, odds, isLocked) => {
  // The row's fields come last, so `isActive: false` can replace the default.
  const selection = new Selection({ id: '1', isActive: true, ...fields });
  expect([selection.odds, selection.isLocked({ state })]).toEqual([odds, isLocked]);
});

const template = (text: string) => ({ name: text, lc: {}, alternativeNames: {} });
const event = new Event(
  item(1, {
    fixture: {
      players: [
        { id: 'p7', name: name('Nowak, Jan, Jr') },
        { id: 'p9', name: name('Vinicius Junior') },
      ],
    },
  }),
  'pl',
);

/**
 * There is no entry for 9: that id shows what happens when the dictionary lacks a selection.
 */
const selections = {
  2: template('X'),
  3: template('{competitor2} ({hcp})'),
  4: template('X/X'),
  5: template('X/{competitor2}'),
};

// In "X/X" one X becomes "Remis" before the filling in and the other during it. The outright flag
// does not change a handicap, which still reads "-1.5".
test.each([
  ['default', '2', {}, 'Remis'],
  ['default', '3', {}, 'Team X (-1.5)'],
  ['default', '4', {}, 'Remis/Remis'],
  ['default', '5', {}, 'Remis/Team X'],
  ['default', '9', {}, translate('sb_base:unknownName')],
  ['default', '9', { isOutright: true }, 'Own name'],
  ['handicap', '3', { isOutright: true }, '-1.5'],
  ['handicap', '3', { skipHandicap: true }, 'Team X (-1.5)'],
  ['head2Head', 'c1', {}, 'Iskra'],
  ['goalScorer', 'p7', {}, 'Jan Jr Nowak'],
  ['goalScorer', 'p9', {}, 'Vinicius Junior'],
])('the name by %s of %s with %j', (strategy, id, flags: Record<string, boolean>, expected) => {
  const selection = new Selection({ id, name: name('Own name', { en: 'English' }) });
  const { isOutright, skipHandicap } = flags;
  expect(
    selection.getName(
      event,
      marketType({ selections }, strategy),
      { hcp: '-1.5' },
      isOutright,
      skipHandicap,
    ),
  ).toBe(expected);
});
