/*
 * Drives the real store through its actions and checks what the store and the selectors then
 * return. The store is shared by the whole module, so it is cleared before each test.
 */
import type { FixturePath } from '../records';
import { eventId, name } from '../testing/records';
import { eventResultsMatchInfoIdsBySportIdSelector } from './selectors';
import {
  eventResultsDataSelector,
  eventResultsLiveCompetitionsSelector,
  eventResultsTvChannelActiveSelector,
  useEventResultsStore,
} from '.';

/**
 * A function, not a snapshot: each `results()` reads the state of that moment, while a saved
 * object would keep the old maps.
 */
const results = useEventResultsStore.getState;

/**
 * The default path is empty, so `result(2)` belongs to no sport.
 */
const result = (number: number, path: FixturePath = {}) => ({
  eventId: eventId(number),
  matchInfo: { eventStatus: 'LIVE' as const },
  fixture: { isLive: true, eventName: name(`Match ${number}`), path },
});

beforeEach(() => results().clearEventResults());

test('an event keeps its first fixture, takes each score, and leaves when it is over', () => {
  const { setEventResults, updateMatchInfoEventResult } = results();
  setEventResults([result(1, { sportId: '1' }), result(2)]);
  // Event 1 comes again with sport '5' and status 7: the status must be taken, the sport must stay
  // '1'.
  setEventResults([
    { ...result(1, { sportId: '5' }), matchInfo: { eventStatus: 'LIVE', matchStatus: 7 } },
  ]);
  updateMatchInfoEventResult(eventId(2), { eventStatus: 'FINISHED' });
  // Event 3 was never set, so its update must not create an entry.
  updateMatchInfoEventResult(eventId(3), { eventStatus: 'LIVE' });

  expect([results().fixtures.keys(), results().matchInfos.keys()]).toEqual([
    [eventId(1)],
    [eventId(1)],
  ]);
  expect(eventResultsDataSelector(eventId(1))(results()).event).toMatchObject({
    fixture: { path: { sportId: '1' } },
    matchInfo: { matchStatus: 7 },
  });
});

test('competitions are ordered by number, with those of a merged sport among them', () => {
  // As text '10' would sort before '2', so these orders show that numbers are compared. The
  // competition without an order is expected last.
  results().setEventResults([
    result(1, { sportId: '100019', competitionId: 'unordered' }),
    result(2, { sportId: '100019', competitionId: 'tenth', competitionGroupOrder: '10' }),
    result(3, { sportId: '137', competitionId: 'second', competitionGroupOrder: '2' }),
    result(4, { sportId: '137', competitionId: 'second', competitionGroupOrder: '2' }),
  ]);

  // Events 3 and 4 share a competition, hence a count of 2 with event 3 as the first. Their sport,
  // '137', is merged into '100019'.
  expect(eventResultsLiveCompetitionsSelector('100019')(results())).toMatchObject([
    { competitionId: 'second', count: 2, firstEventId: eventId(3) },
    { competitionId: 'tenth' },
    { competitionId: 'unordered' },
  ]);
  // Events 3 and 4 tie on order 2 and keep the order in which they were added.
  expect(eventResultsMatchInfoIdsBySportIdSelector('100019')(results())).toEqual(
    [3, 4, 2, 1].map(eventId),
  );
  expect(eventResultsLiveCompetitionsSelector('1')(results())).toEqual([]);
  // Event 3 has no TV channels, so the answer depends on its sport having provider streams and on
  // the flag that allows them.
  expect(
    [true, false].map((isAllowed) =>
      eventResultsTvChannelActiveSelector(eventId(3), isAllowed)(results()),
    ),
  ).toEqual([true, false]);
});
