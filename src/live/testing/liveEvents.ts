/*
 * Builds ready-made live-list data: markets from rows of selections and prices, an event around
 * them, and a map of events by id. `winner` and `goals` pass their rows to one shared builder,
 * `liveEvent` stores the resulting markets by id, and `states` puts such events under the ids that
 * `eventId` makes from numbers. Defaults come first in the merges, so a caller names only the
 * fields that matter to it.
 */
import type { EventFacts, EventState, MarketFacts, MatchFacts } from '@/offer/live-list';
import { eventId } from '@/offer/testing/records';

export const SIDES = [
  { id: 'c1', name: 'Iskra', homeAway: 'HOME' },
  { id: 'c2', name: 'Grom', homeAway: 'AWAY' },
] as const;

/**
 * `selections` is spread last, so it follows from `prices` whatever `fields` holds, whereas a
 * `marketId` in `fields` replaces `id`. The `ids` list keeps the order of the rows.
 */
function market(id: string, fields: MarketFacts, prices: [string, string, number][]): MarketFacts {
  const selections = prices.map(
    ([selectionId, selectionName, selectionPrice]) =>
      [
        selectionId,
        { selectionId, selectionName, selectionPrice, selectionStatus: 'OPEN' },
      ] as const,
  );
  return {
    marketId: id,
    ...fields,
    selections: { ids: prices.map(([selectionId]) => selectionId), data: new Map(selections) },
  };
}

/**
 * `winner(5)` changes the draw's price alone: 2, 5 and 4. `fields` can replace the type and the
 * order.
 */
export const winner = (draw = 3, fields: MarketFacts = {}) =>
  market('winner', { marketTypeId: '1', marketOrder: 1, ...fields }, [
    ['1', 'Iskra', 2],
    ['2', 'Remis', draw],
    ['3', 'Grom', 4],
  ]);

/**
 * The total is part of the id, so `goals('2.5')` and `goals('3.5')` become `goals2.5` and
 * `goals3.5` and can stand in one event.
 */
export const goals = (total: string) =>
  market(`goals${total}`, { marketTypeId: '18', marketOrder: 2, specifierValues: { total } }, [
    ['12', `Over ${total}`, 1.5],
    ['13', `Under ${total}`, 2.5],
  ]);

/**
 * Markets with the same id collapse into the last one, and those without an id share the key ''.
 */
export const marketsOf = (...markets: MarketFacts[]) =>
  new Map(markets.map((one) => [one.marketId ?? '', one]));

/** A running football match. */
export function liveEvent(
  fields: { event?: EventFacts; match?: MatchFacts; markets?: MarketFacts[] } = {},
): EventState {
  // The merge is shallow: `competitors` given in `fields.event` replace both sides. An empty
  // `markets` array gives an event with no markets, since only a missing one brings in `winner()`.
  return {
    event: {
      eventName: 'Iskra - Grom',
      isLive: true,
      sportId: '1',
      competitionId: 'league',
      path: 'soccer/poland/league',
      competitors: [...SIDES],
      ...fields.event,
    },
    match: { ...fields.match },
    markets: marketsOf(...(fields.markets ?? [winner()])),
  };
}

/** By number. */
export const states = <State>(byNumber: Record<number, State>) =>
  new Map(Object.entries(byNumber).map(([number, state]) => [eventId(Number(number)), state]));
