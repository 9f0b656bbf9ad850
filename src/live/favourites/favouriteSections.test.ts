/*
 * Checks how favourites become sections, on a store filled with eight events that each try one
 * case: a missing order, an order given as text, a shared legends group, an interrupted match, a
 * missing competition and an event that is no favourite.
 */
import type { FixturePath, MatchInfo } from '@/offer/records';
import { pushEventItems, store } from '@/offer/store';
import { eventId, item } from '@/offer/testing/records';
import { liveEventFavouritesSectionsSelector } from './favouriteSections';

const live = (number: number, path: FixturePath, eventStatus: MatchInfo['eventStatus'] = 'LIVE') =>
  item(number, { fixture: { isLive: true, path }, matchInfo: { eventStatus } });

/**
 * Two competitions under one parent path, which have to end up in a single group.
 */
const legends = (competitionId: string) => ({
  sportId: '12005',
  competitionId,
  competitionPath: `virtual-tennis/atp_legends/${competitionId}`,
  competitionGroupOrder: 9,
});

/**
 * The cup's first event has order 10 and a later one has 1. The cup must follow the legends with
 * 9, which fails if the later event decides.
 */
const offer = pushEventItems([
  live(1, { competitionId: 'unordered', roundName: 'UNAVAILABLE' }),
  live(2, { competitionId: 'cup', competitionGroupOrder: '10', roundName: 'Final' }),
  live(3, legends('nineties')),
  live(4, { competitionId: 'cup', competitionGroupOrder: 1 }),
  live(5, legends('eighties')),
  live(6, { competitionId: 'interrupted' }, 'INTERRUPTED'),
  live(7, {}),
  live(8, { competitionId: 'cup' }),
])(store.getInitialState());

/**
 * Listed backwards to show that the events keep the order of the offer. Event 8 is left out, so
 * the cup holds just 2 and 4.
 */
const favourites = [7, 6, 5, 4, 3, 2, 1].map(eventId);

test('favourites in play are grouped, and a group stands where its first event belongs', () => {
  expect(liveEventFavouritesSectionsSelector(offer, favourites, [])).toMatchObject([
    { key: 'atp_legends', data: [eventId(3), eventId(5)] },
    { key: 'cup', roundName: 'Final', data: [eventId(2), eventId(4)] },
    { key: 'unordered', roundName: undefined, data: [eventId(1)] },
  ]);
});

// The cup keeps its place in the middle with no events, between groups of two and one.
test('a folded group keeps its header', () => {
  const sections = liveEventFavouritesSectionsSelector(offer, favourites, ['cup']);
  expect(sections.map(({ data }) => data.length)).toEqual([2, 0, 1]);
});
