/*
 * Checks how a batch of updates changes a list's events: fields merge into the stored event, and a
 * closing status removes it.
 */
import { eventId } from '@/offer/testing/records';
import { goals, liveEvent, marketsOf, states, winner } from '../testing/liveEvents';
import { withUpdates } from './events';

test('an update is laid over its event, leaves the others as they are, and brings none', () => {
  const before = states({
    1: liveEvent({ match: { time: '10:00', homeScore: 0 } }),
    2: liveEvent(),
  });
  const change = { match: { homeScore: 1 }, markets: marketsOf(goals('2.5'), winner(3.5)) };
  const data = withUpdates(before, states({ 1: change, 2: null, 3: liveEvent() }));

  expect([...data.keys()]).toEqual([eventId(1), eventId(2)]);
  expect(data.get(eventId(2))).toBe(before.get(eventId(2)));
  expect(data.get(eventId(1))?.match).toEqual({ time: '10:00', homeScore: 1 });
  // The change names goals first, yet winner stays in front, because a Map keeps the place of a
  // key that is set again.
  expect([...(data.get(eventId(1))?.markets?.values() ?? [])]).toEqual([winner(3.5), goals('2.5')]);
  expect(before.get(eventId(1))?.markets).toEqual(marketsOf(winner()));
});

test.each([
  ['ENDED', true, true],
  ['SUSPENDED', true, false],
  ['SUSPENDED', false, true],
  [undefined, false, false],
] as const)('the status %s, live %s, closes the event: %s', (eventStatus, isLive, isClosed) => {
  // The change carries no isLive, so the stored flag picks the set of closing statuses: SUSPENDED
  // ends a pre-match event but not a live one.
  const before = states({ 1: liveEvent({ event: { isLive } }) });
  const after = withUpdates(before, states({ 1: { event: { eventStatus } } }));
  expect(after.has(eventId(1))).toBe(!isClosed);
});
