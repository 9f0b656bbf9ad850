/*
 * Checks how `namesIn` carries names from Polish into English by matching them against the
 * templates of a made-up market type. The type is passed in directly, so the one inside `marketId`
 * plays no part here.
 */
import { marketType } from '../testing/records';
import { namesIn } from './useNamesInLanguage';

const both = (pl: string, en: string) => ({ name: en, lc: { pl, en }, alternativeNames: {} });

const halves = marketType({
  n: 'Half {period} - goals',
  lc: { pl: '{period}. połowa - suma goli', en: 'Half {period} - goals' },
  selections: {
    12: both('Powyżej {total}', 'Over {total}'),
    13: both('{competitor1} o 2+ (remis: zwrot)', '{competitor1} by 2+ (draw: refund)'),
    14: both('Poniżej {total}', 'Under {(total+1)}'),
  },
});

// Row 14 keeps its Polish selection name: `{(total+1)}` is not among the Polish placeholders, so a
// brace would remain. "1X2" fits no template and selection 99 has no entry, so both stay.
test.each([
  ['12', '2. połowa - suma goli', 'Powyżej 1.5', ['Half 2 - goals', 'Over 1.5']],
  ['13', 'Nowa nazwa', 'Iskra o 2+ (remis: zwrot)', ['Nowa nazwa', 'Iskra by 2+ (draw: refund)']],
  ['14', '2. połowa - suma goli', 'Poniżej 1.5', ['Half 2 - goals', 'Poniżej 1.5']],
  ['12', '1X2', 'Powyżej 1.5 strzału', ['1X2', 'Powyżej 1.5 strzału']],
  ['99', '2. połowa - suma goli', 'Jan Nowak', ['Half 2 - goals', 'Jan Nowak']],
])(
  'in English selection %s of "%s", "%s", reads %j',
  (selectionId, marketName, selectionName, expected) => {
    const selection = { marketId: 'of#op:match:1#68', selectionId, marketName, selectionName };
    expect(Object.values(namesIn('en', selection, halves))).toEqual(expected);
    expect(Object.values(namesIn('pl', selection, halves))).toEqual([marketName, selectionName]);
  },
);
