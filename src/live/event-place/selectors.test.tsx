/*
 * Feeds single events to the selectors that a card reads and checks what it would show: the status
 * text, red cards, score columns, the chosen market's buttons and whether a button is locked. The
 * events come from liveEvent with the fields under test overridden, and the selectors are called
 * directly, without rendering a card.
 */
import type { EventFacts, MatchFacts, SelectionFacts } from '@/offer/live-list';
import { widthsOf } from '../list/markets-header/choice';
import { goals, liveEvent, SIDES, winner } from '../testing/liveEvents';
import {
  eventPlaceActiveSelectionsSelector,
  eventPlaceCompetitorsSelector,
  eventPlaceIsBetNowSelector,
  eventPlaceLiveStatusSelector,
  eventPlaceScoreSelector,
  eventPlaceSelectionSelector,
} from './selectors';

test.each<[EventFacts['eventStatus'], MatchFacts, string]>([
  ['NOTSTARTED', {}, 'Nierozpoczęty'],
  ['NOTSTARTED', { time: '1:20', matchStatusDescription: '1. połowa' }, "1' - 1. połowa"],
])('the badge of %s with %j', (eventStatus, match, text) => {
  // A known time wins over the status: 1:20 gives 1' and the stage, although the status still says
  // NOTSTARTED.
  const event = liveEvent({ event: { eventStatus }, match });
  expect(eventPlaceLiveStatusSelector('pl')(event)).toBe(text);
});

test('a second yellow card counts as a red one', () => {
  // Each side adds its yellowRedCards to its redCards: 0 + 1 = 1 at home, 1 + 1 = 2 away.
  const match = { redCards: { home: 0, away: 1 }, yellowRedCards: { home: 1, away: 1 } };
  expect(eventPlaceCompetitorsSelector(liveEvent({ match }))).toMatchObject({
    homeRedCardsCount: 1,
    awayRedCardsCount: 2,
  });
});

test('the greater score is lit whichever side stands first, and the second when they are level', () => {
  const period = {
    homeScore: 3,
    awayScore: 3,
    periodNumber: 1,
    periodType: 'REGULARPERIOD',
  } as const;
  const match = {
    homeScore: 1,
    awayScore: 0,
    homeGameScore: 40,
    awayGameScore: 50,
    periodScores: [period],
  };
  // Writes a column as its two scores with a star before the lit one, so a false isFirstLit, as in
  // a level score, stars the second.
  const shown = (competitors: EventFacts['competitors']) =>
    eventPlaceScoreSelector(Infinity)(
      liveEvent({ event: { sportId: '5', competitors }, match }),
    )?.columns.map(({ firstScore: a, secondScore: b, isFirstLit }) =>
      isFirstLit ? `*${a} ${b}` : `${a} *${b}`,
    );

  expect(shown([...SIDES])).toEqual(['40 *A', '3 *3', '*1 0']);
  // With the away side first each pair swaps and the star follows the greater score, but the level
  // 3:3 still lights the second.
  expect(shown([...SIDES].reverse())).toEqual(['*A 40', '3 *3', '0 *1']);
  expect(eventPlaceScoreSelector(Infinity)(liveEvent({ match: { homeScore: 1 } }))).toBeUndefined();
});

test.each([
  ['two prices', false, 'gem 2 3 4 5 match'],
  ['a total', true, 'gem 4 5 match'],
])(
  'on a narrow phone a fifth set beside %s leaves names and buttons their place',
  (_, isTotal, shown) => {
    const periodScores = [1, 2, 3, 4, 5].map(
      (periodNumber) =>
        ({ homeScore: 6, awayScore: 4, periodNumber, periodType: 'REGULARPERIOD' }) as const,
    );
    const match = { homeScore: 2, awayScore: 2, server: 1, periodScores };
    // The room left for scores comes from the widths that the markets header uses. Beside two
    // prices only set 1 drops out; a total leaves less room, so sets 1 to 3 go. The latest sets,
    // the game and the match score stay.
    const { scoreRoom } = widthsOf(360, { buttonsCount: 2, isTotal, boxScale: 1 });
    const score = eventPlaceScoreSelector(scoreRoom)(liveEvent({ event: { sportId: '5' }, match }));
    const titles = score?.columns.map(
      ({ label, periodNumber }) => periodNumber ?? label.split(':')[1],
    );
    expect(titles?.join(' ')).toBe(shown);
  },
);

test.each([
  ['its own order for the winner', {}, ['1'], undefined, 'winner 1,2,3'],
  ['under before over for a total', {}, ['18'], '2.5', 'goals2.5 13,12'],
  ['"bet now" for a line that it lacks', {}, ['18'], '3.5', 'bet now'],
  ['"bet now" for an outright', { event: { isOutright: true } }, ['1'], undefined, 'bet now'],
  ['"bet now" without markets', { markets: [] }, [], undefined, 'bet now'],
  ['placeholders while no market is chosen', {}, [], undefined, 'placeholders'],
])('a card shows %s', (_, fields, types, activeTotal, expected) => {
  // Both goals markets are of type 18, so an activeTotal of 2.5 has to pass over the 1.5 line that
  // stands before it.
  const event = liveEvent({ markets: [winner(), goals('1.5'), goals('2.5')], ...fields });
  const choice = { marketTypeIds: new Set(types), activeTotal };
  const market = eventPlaceActiveSelectionsSelector(choice)(event);
  const buttons = market ? `${market.marketId} ${market.selectionIds.join()}` : 'placeholders';
  // An undefined market alone does not tell the two empty cards apart: with no type chosen and
  // markets present, "bet now" is false and placeholders remain.
  expect(eventPlaceIsBetNowSelector(choice)(event) ? 'bet now' : buttons).toBe(expected);
});

test.each<[SelectionFacts | undefined, boolean]>([
  [{ selectionStatus: 'OPEN', selectionPrice: 1.01 }, false],
  [{ selectionStatus: 'OPEN', selectionPrice: 1 }, true],
  [{ selectionStatus: 'OPEN', selectionPrice: null }, true],
  [{ selectionStatus: 'SUSPENDED', selectionPrice: 2 }, true],
  [undefined, true],
])('%j is locked: %s', (selection, isLocked) => {
  // An undefined selection keeps its id in ids but has no entry in data; its button must then be
  // locked.
  const selections = { ids: ['1'], data: new Map(selection ? [['1', selection]] : []) };
  const event = liveEvent({ markets: [{ marketId: 'm', selections }] });
  expect(eventPlaceSelectionSelector('m', '1')(event).isLocked).toBe(isLocked);
});
