/*
 * Checks how legs are grouped and ordered, until when an event can be opened, and which way round
 * its score is written. Slips and events hold just the fields these rules read, and each table row
 * is one case.
 */
import type { MatchInfo } from '@/offer/records';
import { slipWith } from '../../testing/slipWith';
import { getCardLegs, getLegEvent } from './rules';

const NOON = '2030-01-01T12:00:00Z';
const EVENTS = {
  early: { fixture: { startTime: NOON } },
  late: { fixture: { startTime: '2030-01-01T18:00:00Z' } },
};
const leg = (refid: string, eventId: string, selections: object[] = []) => ({
  refid,
  eventId,
  price: '2',
  selections,
});
/**
 * The late event comes first on purpose, so that an unsorted list would fail.
 */
const PLAIN = [leg('a', 'late'), leg('b', 'early'), leg('c', 'late')];
const GROUP = leg('g', 'early', [leg('y', 'early'), leg('x', 'early')]);

// In the first row `b` starts at 12:00 and leads, `a` and `c` both start at 18:00 and keep their
// order, and the group is left out. In the second the plain leg precedes the builder although it
// starts later, and `y` stays before `x` as picked. In the third the legs are grouped by event,
// without a price.
test.each([
  ['ACCUMULATOR', [...PLAIN, GROUP], ['b', 'a', 'c']],
  ['ACCUMULATOR_BUILDER', [GROUP, leg('a', 'late')], ['a', 'y+x at 2']],
  ['BUILDER', PLAIN, ['b at null', 'a+c at null']],
])('the legs of %s', (betType, selections, listed) => {
  const { plain, builders } = getCardLegs(slipWith({ selections, bet: { betType } }), EVENTS, 'pl');
  const idsOf = (legs: typeof plain) => legs.map(({ selectionRefId }) => selectionRefId);
  const groups = builders.map((group) => `${idsOf(group.selections).join('+')} at ${group.odds}`);
  expect([...idsOf(plain), ...groups]).toEqual(listed);
});

// The number is milliseconds from the start: -1 is just before it, 1 just after. A match to come
// closes in between, while live events and outrights stay open.
test.each<[string, MatchInfo['eventStatus'], number, boolean, object]>([
  ['still to come', 'NOTSTARTED', -1, false, { canOpen: true, score: undefined }],
  ['late to start', 'NOTSTARTED', 1, false, { canOpen: false }],
  ['live', 'LIVE', 1, false, { canOpen: true, isLive: true, score: '0:2' }],
  ['over', 'ENDED', 1, false, { canOpen: false, isLive: false, score: '0:2' }],
  ['of unknown status', null, -1, false, { canOpen: false }],
  ['an outright', null, 1, true, { canOpen: true }],
])('an event that is %s', (_, eventStatus, sinceStartMs, isOutright, shown) => {
  const matchInfo = { eventStatus, matchScore: { homeScore: 0, awayScore: 2 } };
  const events = { e: { fixture: { startTime: NOON, isOutright }, matchInfo } };
  const { opensUntilMs, ...event } = getLegEvent(events, 'e');
  // The same inclusive comparison as in the card frame.
  const canOpen = Date.parse(NOON) + sinceStartMs <= opensUntilMs;
  expect({ ...event, canOpen }).toMatchObject(shown);
});

test('the score stands in the order of the names, also where the away side is named first', () => {
  const matchInfo = { eventStatus: 'LIVE' as const, matchScore: { homeScore: 0, awayScore: 2 } };
  // With the away side first, 0 for home and 2 for away read 2:0; the fixtures above name no
  // competitors and fall back to home first.
  const competitors = ['AWAY', 'HOME'].map((homeAway) => ({
    id: homeAway,
    name: { name: '' },
    homeAway,
  }));
  const events = { e: { fixture: { competitors }, matchInfo } };
  expect(getLegEvent(events, 'e').score).toBe('2:0');
});
