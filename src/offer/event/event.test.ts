/*
 * Checks how an event answers questions about itself, how deltas change its record, and which
 * starts a time filter lets through. Records come from the testing helpers, and a test overrides
 * just the members it depends on. Many delta checks use `toBe` instead of `toEqual`, because an
 * untouched part must remain the same object and not merely an equal one.
 */
import type { FilterTimeId } from '@/vocabulary';
import { BaseMarketsClass } from '../configuration';
import type { EventUpdate } from '../records/eventDelta';
import type { MarketRecord } from '../records/eventItem';
import { item, market, name } from '../testing/records';
import { applyEventDelta, Event, filterByFilterTime } from '.';

/**
 * Two such markets share type 18 and differ in their `total`, so the type alone cannot tell them
 * apart.
 */
const line = (total: string) => market('18', [2, 2], { specifierValues: { total } });

describe('Event', () => {
  test('the main market is the first base type that the event has; a line is found by its specifiers', () => {
    const [low, high] = [line('1.5'), line('2.5')];
    const event = new Event(item(1, { markets: [market('1', [2]), low, high] }), 'pl');
    expect(event.mainMarket(new BaseMarketsClass([]))).toBeNull();

    const base = (marketId: string, orderNumber: number, active = true) => ({
      marketId,
      sportId: '1',
      orderNumber,
      active,
    });
    // By order number the inactive '1' comes first and is skipped, then '99', which the event
    // lacks, so '18' wins before the active '1' at 4.
    const baseMarkets = new BaseMarketsClass([
      base('1', 4),
      base('18', 3),
      base('99', 2),
      base('1', 1, false),
    ]);

    expect(event.mainMarket(baseMarkets)).toBe(high);
    // Without specifiers the first line of the type is found, 1.5, although the main market above
    // is 2.5.
    expect(event.market('18', {})).toBe(low);
    expect(event.market('18', { total: '2.5' })).toBe(high);
    // The type exists, but it has no such `total`: there is no falling back to the type alone.
    expect(event.market('1', { total: '2.5' })).toBeNull();
  });

  // The same suspended market closes a prematch event but not a live one. An ended status closes
  // even with an open market, and one open market among resulted ones keeps the event open. The
  // last row guards the empty list, on which `every` alone would be true.
  test.each([
    { isLive: false, eventStatus: undefined, states: ['SUSPENDED'], isClosed: true },
    { isLive: true, eventStatus: 'SUSPENDED', states: ['SUSPENDED'], isClosed: false },
    { isLive: true, eventStatus: 'ENDED', states: ['OPEN'], isClosed: true },
    { isLive: false, eventStatus: undefined, states: ['RESULTED', 'OPEN'], isClosed: false },
    { isLive: false, eventStatus: undefined, states: [], isClosed: false },
  ] as const)('closed: %j', ({ isLive, eventStatus, states, isClosed }) => {
    const markets = states.map((state) => market('1', [2], { state }));
    expect(
      new Event(
        item(1, { fixture: { isLive }, matchInfo: { eventStatus }, markets }),
        'pl',
      ).eventIsClose(),
    ).toBe(isClosed);
  });

  test('an outright goes by its own name, the time of its result and the names on the wire', () => {
    const fixture = {
      isOutright: true,
      eventName: name('League', { pl: 'Liga' }),
      expectedResultingTime: 'May',
    };
    const event = new Event({ ...item(1, { fixture }), id: 'of#op:season:40' }, 'pl');

    expect([event.competitorsName, event.startTime]).toEqual(['Liga', 'May']);
    // The translation is passed over: 'Winner' is expected, not 'Champion'.
    expect(
      event.outrightMarketName(market('500', [], { name: name('Winner', { en: 'Champion' }) })),
    ).toBe('Winner');
    expect(event.getCutOutEventId()).toEqual({ eventType: 'season', seasonId: '40' });
  });
});

describe('a delta', () => {
  const { event } = item(1, { version: 5, mnl: 3, markets: [market('1', [2, 3, 4]), line('2.5')] });
  // Version 4 is below the stored 5 on purpose: the delta must count all the same.
  const after = (...updates: EventUpdate[]) =>
    applyEventDelta(event, { id: event.id, version: 4, updates });

  test('with a new price replaces that selection and its market, and nothing else', () => {
    const { markets, fixture, version } = after({
      type: 'markets-updated',
      updatedMarkets: [market('1', [2, 3.5, 4]), line('2.5')],
    });

    // Only the middle price moves, from 3 to 3.5, so the selections on either side must be the
    // very same objects.
    expect(
      markets[0]?.selections.map((one, at) => one === event.markets[0]?.selections[at]),
    ).toEqual([true, false, true]);
    expect(markets[1]).toBe(event.markets[1]);
    expect(fixture).toBe(event.fixture);
    expect(version).toBe(4);
    // The old record still holds its old price: a delta must not write into it.
    expect(event.markets[0]?.selections[1]?.price).toBe(3);
  });

  test('of one market leaves it in its place, unless its order number has changed', () => {
    const marketsAfter = (updated: MarketRecord) =>
      after({ type: 'markets-updated', updatedMarkets: [updated] }).markets;

    // Equal prices give back the same array, not a copy.
    expect(marketsAfter(market('1', [2, 3, 4]))).toBe(event.markets);
    expect(marketsAfter(market('1', [2, 3, 5]))).toEqual([market('1', [2, 3, 5]), line('2.5')]);
    // Order number 99 sends the market behind the line, which moves up to the first place as the
    // same object.
    expect(marketsAfter(market('1', [2], { orderNumber: 99 }))[0]).toBe(event.markets[1]);
  });

  test('adds markets in order, merges the fixture, and replaces counters whole', () => {
    // The order of updates matters: the second suspends a market that the first has just added.
    // The one for an unknown id must change nothing.
    const next = after(
      { type: 'markets-updated', updatedMarkets: [market('10', [2])] },
      { type: 'market-state-updated', marketId: market('10', []).id, marketState: 'SUSPENDED' },
      { type: 'market-state-updated', marketId: 'unknown', marketState: 'CLOSED' },
      { type: 'fixture-updated', fixture: { isLive: true } },
      { type: 'client-market-count-updated', mn: 7 },
    );

    expect(next.markets.map(({ marketType, state }) => `${marketType} ${state}`)).toEqual([
      '1 OPEN',
      '10 SUSPENDED',
      '18 OPEN',
    ]);
    expect(next.fixture).toEqual({ ...event.fixture, isLive: true });
    // `mnl` was 3 and is gone, because the update named only `mn`.
    expect([next.mn, next.mnl]).toEqual([7, undefined]);
  });

  test("reaches an outright's markets where they live", () => {
    const outright = item(1, { markets: [], outrightMarkets: [market('500', [9])] }).event;
    const updates: EventUpdate[] = [
      { type: 'markets-updated', updatedMarkets: [market('500', [8])] },
      { type: 'market-state-updated', marketId: market('500', []).id, marketState: 'SUSPENDED' },
    ];
    // The new price 8 must survive the state update that follows it, and `markets` must stay
    // empty.
    expect(applyEventDelta(outright, { id: outright.id, updates })).toMatchObject({
      markets: [],
      outrightMarkets: [market('500', [8], { state: 'SUSPENDED' })],
    });
  });

  test("puts an outright's new market with its others", () => {
    // No stored outright market has this id, so `isOutright` alone leads the new one to the right
    // list.
    const outright = item(1, { fixture: { isOutright: true }, markets: [] }).event;
    const updatedMarkets = [market('500', [8])];
    const updates: EventUpdate[] = [{ type: 'markets-updated', updatedMarkets }];
    expect(applyEventDelta(outright, { id: outright.id, updates })).toMatchObject({
      markets: [],
      outrightMarkets: updatedMarkets,
    });
  });
});

// Hour windows begin now and include their end: 23:00 is still within '1h', while 9:00 has passed.
// Day windows begin at midnight, so 'today' holds 9:00 too, and they leave out their end:
// 'threeDays' covers the 6th to the 8th and stops before Wednesday 0:00. Sunday closes its week,
// so 'thisWeek' ends that night and 'nextWeek' runs from the 7th up to, but without, the 14th.
test.each<[FilterTimeId, string[]]>([
  ['1h', ['soon']],
  ['3h', ['soon', 'monday']],
  ['today', ['earlier', 'soon']],
  ['tomorrow', ['monday']],
  ['threeDays', ['earlier', 'soon', 'monday', 'tuesday']],
  ['thisWeek', ['earlier', 'soon']],
  ['nextWeek', ['monday', 'tuesday', 'wednesday']],
])('on a Sunday at 22:00, %s holds %j', (filter, expected) => {
  const at = (day: number, hour: number) => new Date(2030, 0, day, hour);
  const starts = {
    earlier: at(6, 9),
    soon: at(6, 23),
    monday: at(7, 0),
    tuesday: at(8, 23),
    wednesday: at(9, 0),
    later: at(14, 0),
  };
  const held = Object.entries(starts).filter(([, start]) =>
    filterByFilterTime(start, filter, at(6, 22)),
  );
  expect(held.map(([label]) => label)).toEqual(expected);
});
