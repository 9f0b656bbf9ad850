/*
 * Checks the store's actions and selectors as pure steps: each test builds a state by running
 * actions from `initialState` and reads it back through selectors, without the shared `store`.
 * Some checks use `toBe` rather than `toEqual`, because `listings` finds its cached lists by the
 * identity of an object and readers compare results.
 */
import { eventId, item, market } from '../testing/records';
import { removeEventItemsByNodeId } from './eventActions';
import { liveEventItemsHierarchySelector } from './eventSelectors';
import { initialState } from './state';
import { setSubscription } from './subscriptions';
import {
  aggregateEventItemsIdSelector,
  bettableFeedByIdSelector,
  bettableFeedSelector,
  eventItemSelector,
  liveEventItemsSelector,
  type OfferAction,
  outrightItemsSelector,
  prematchEventsIdsSelector,
  pushEventItem,
  pushEventItems,
  replaceLiveEventItems,
  setFeedStatuses,
  updateEventItem,
  virtualSportEventIdsSelector,
} from '.';

const play = (actions: OfferAction[], from = initialState) =>
  actions.reduce((state, action) => action(state), from);
const ids = (...numbers: number[]) => numbers.map(eventId);
const live = (number: number, sportNodeId = 'soccer') =>
  item(number, { fixture: { isLive: true, path: { sportNodeId } } });

test("a list's events come first; details keep their markets only while they are asked for", () => {
  const outright = (...prices: number[]) =>
    item(3, { fixture: { isOutright: true }, outrightMarkets: [market('500', prices)] });
  const held = play([pushEventItems([item(1), item(2), { ...outright(5, 6), isWhole: true }])]);
  // Event 3 comes again with one price instead of two, so the number of its selections tells
  // whether the stored details or the list's version won.
  const list = [item(4), outright(7), item(2)];
  const relist = pushEventItems(list);
  const selectionsOf = (actions: OfferAction[]) =>
    eventItemSelector(play(actions, held), eventId(3))?.event.outrightMarkets?.[0]?.selections;

  // The list is 4, 3, 2: known events move to the front with it, and event 1, which it does not
  // name, goes last.
  expect(aggregateEventItemsIdSelector(relist(held))).toEqual(ids(4, 3, 2, 1));
  expect(eventItemSelector(relist(held), eventId(2))).toBe(eventItemSelector(held, eventId(2)));
  // Being covered is not enough: without `areDetailsAsked` the two old prices give way to the one
  // from the list.
  expect(selectionsOf([setSubscription('details', 'out of focus', ids(3)), relist])).toHaveLength(
    1,
  );
  expect(selectionsOf([pushEventItems(list, () => true)])).toHaveLength(2);
  expect(outrightItemsSelector(held, 'league')).toEqual(ids(3));
});

test('a live list replaces the live events of its own sports only', () => {
  const state = play([
    pushEventItems([item(1), live(2), live(3, 'tennis')]),
    replaceLiveEventItems([live(4)]),
  ]);
  // Only soccer is in the new list, so live event 2 goes, while tennis event 3 and event 1, which
  // is not live, stay. Event 4 is added at the end, not at the front.
  expect(aggregateEventItemsIdSelector(state)).toEqual(ids(1, 3, 4));
});

test('the live offer is told by sport and competition, and a sport can be taken out', () => {
  // It has no competition in its path, so the hierarchy skips it, and no `sportNodeId` on the
  // fixture itself, so taking out soccer leaves it in the store.
  const homeless = item(5, { fixture: { isLive: true, path: { sportNodeId: 'soccer' } } });
  const inLeague = (number: number, sportNodeId: string, competitionId: string) =>
    item(number, { fixture: { isLive: true, sportNodeId, path: { sportNodeId, competitionId } } });
  const state = play([
    pushEventItems([
      inLeague(1, 'soccer', 'league'),
      inLeague(2, 'tennis', 'open'),
      inLeague(3, 'soccer', 'cup'),
      inLeague(4, 'soccer', 'league'),
      homeless,
    ]),
  ]);
  // Maps are spread into arrays so that the order counts too: sports and competitions stand in the
  // order of their first event.
  const listed = [...liveEventItemsHierarchySelector(state)].map(([sport, competitions]) => [
    sport,
    [...competitions].map(([competition, items]) => [competition, items.map(({ id }) => id)]),
  ]);

  expect(listed).toEqual([
    [
      'soccer',
      [
        ['league', ids(1, 4)],
        ['cup', ids(3)],
      ],
    ],
    ['tennis', [['open', ids(2)]]],
  ]);
  expect(aggregateEventItemsIdSelector(removeEventItemsByNodeId('soccer')(state))).toEqual(
    ids(2, 5),
  );
});

test('an event stays for as long as any subscription covers it', () => {
  const both = play([
    pushEventItems([item(1), item(2)]),
    setSubscription('events', 'list', ids(1, 2)),
    setSubscription('details', 'screen', ids(2)),
  ]);
  // Event 2 is counted twice, so giving up the list lowers it to 1 and removes only event 1.
  const one = setSubscription('events', 'list', [])(both);
  const none = setSubscription('details', 'screen', [])(one);

  expect([both, one, none].map(aggregateEventItemsIdSelector)).toEqual([ids(1, 2), ids(2), []]);
  expect(none.subscriptions).toMatchObject({ counts: { size: 0 } });
  expect({ ...none.subscriptions.events, ...none.subscriptions.details }).toEqual({});
});

test('a prematch list holds the open events of its competition; virtual ones go by their start', () => {
  const now = new Date('2030-01-02T12:00:00Z');
  const suspended = [market('1', [2], { state: 'SUSPENDED' })];
  // Events 2 to 5 each miss the list for one reason: suspended markets, an unknown `isLive`,
  // another competition, an outright without markets. Event 7 is virtual and began a minute before
  // `now`.
  const state = play([
    pushEventItems([
      item(1),
      item(2, { markets: suspended }),
      item(3, { fixture: { isLive: undefined } }),
      item(4, { fixture: { path: { competitionId: 'cup' } } }),
      item(5, { fixture: { isOutright: true }, markets: [] }),
      item(6, {
        fixture: { isVirtual: true, startTime: '2030-01-02T12:03:00Z' },
        markets: suspended,
      }),
      item(7, { fixture: { isVirtual: true, startTime: '2030-01-02T11:59:00Z' } }),
    ]),
    setSubscription('events', 'round', ids(7, 1, 6, 9)),
  ]);

  expect(prematchEventsIdsSelector(state, 'league', 'allTime', now)).toEqual(ids(1, 6));
  // The same second but another filter, which has its own entry in the cache.
  expect(prematchEventsIdsSelector(state, 'league', '1h', now)).toEqual(ids(6));
  // Event 1 is not virtual and event 9 was never pushed.
  expect(virtualSportEventIdsSelector(state, 'round')).toEqual(ids(7, 6));
});

test("a competition's list is not worked out again for a price, but is for a suspension", () => {
  const now = new Date(0);
  const listAfter = (...markets: ReturnType<typeof market>[]) => {
    state = pushEventItem(item(1, { markets }))(state);
    return prematchEventsIdsSelector(state, 'league', 'allTime', now);
  };
  let state = initialState;
  const first = listAfter(market('1', [2, 3]));

  // A price leaves `events.listing` alone, and with `now` fixed the cached array itself comes
  // back.
  expect(listAfter(market('1', [2.1, 3]))).toBe(first);
  expect(listAfter(market('1', [2.1, 3], { state: 'SUSPENDED' }))).toEqual([]);
  expect(listAfter(market('1', [2.1, 3]))).toEqual(ids(1));
});

test('an event moves between the lists with its deltas; a delta for a stranger changes nothing', () => {
  const id = eventId(1);
  const before = play([pushEventItem(item(1))]);
  const started = updateEventItem({
    id,
    updates: [{ type: 'fixture-updated', fixture: { isLive: true } }],
  })(before);
  const ended = updateEventItem({
    id,
    updates: [{ type: 'match-info-updated', matchInfo: { eventStatus: 'ENDED' } }],
  })(started);

  expect([before, started, ended].map((state) => liveEventItemsSelector(state).length)).toEqual([
    0, 1, 0,
  ]);
  // The status drops the event in the selector, not by a new listing: the fixture is the same and
  // a live event is off the prematch offer before and after.
  expect(ended.events.listing).toBe(started.events.listing);
  expect(updateEventItem({ id: eventId(2), updates: [] })(before)).toBe(before);
});

test('the last report of a feed holds, and the list of down feeds changes only with them', () => {
  const status = (subProviderId: string, isOk: boolean) => ({
    source: { providerId: 'p', subProviderId },
    isOk,
  });
  const state = play([
    setFeedStatuses({ feedStatuses: [status('a', false), status('b', false), status('a', true)] }),
  ]);
  // Feed b is repeated and feed c is up, so the down list still holds b alone and the old array is
  // kept.
  const again = setFeedStatuses({ feedStatuses: [status('b', false), status('c', true)] })(state);

  expect(['a', 'b', 'c'].map((sub) => bettableFeedByIdSelector(state, 'p', sub))).toEqual([
    true,
    false,
    undefined,
  ]);
  expect(bettableFeedSelector(state)).toEqual([status('b', false).source]);
  expect(bettableFeedSelector(again)).toBe(bettableFeedSelector(state));
});
