/*
 * Drives the real store through the message handler, as the server's replies would, and looks at
 * the season, the chosen round and the return value. Each test starts with a season of two rounds
 * for one league and the second round chosen.
 */
import { useVirtualSportsStore } from '../store';
import { season } from '../testing/records';
import { handleVirtualActiveSeasonMessages } from '.';

const LEAGUE = 'virtual-football/liga/vflm';
const state = useVirtualSportsStore.getState;

const hear = (suffix: string, fields: object, path = LEAGUE) =>
  handleVirtualActiveSeasonMessages({
    type: `R_ACTIVE_SEASON${suffix}`,
    subscriptionId: 'any',
    path,
    ...fields,
  });

beforeEach(() => {
  useVirtualSportsStore.setState(useVirtualSportsStore.getInitialState());
  hear('', { item: season('r1', 'r2') });
  state().setActiveRoundId('r2');
});

test('the chosen round outlives an update that changes no tab, and no other', () => {
  // `endTime` is no part of what a tab shows, so the choice stays; the third round below adds a
  // tab and resets it.
  hear('_ROUND_UPDATED', { item: { ...season('r1', 'r2'), endTime: 'later' } });
  expect(state().activeRoundId).toBe('r2');
  hear('_ROUND_UPDATED', { item: season('r1', 'r2', 'r3') });
  expect(state().activeRoundId).toBeNull();
});

test("another competition's update and end change nothing; its new season replaces ours", () => {
  const before = state();
  expect(hear('_ROUND_UPDATED', { item: season('x') }, 'other')).toBe(true);
  expect(hear('_DEACTIVATE', {}, 'other')).toBe(true);
  // Identity, not equality: the store must not have been written at all.
  expect(state()).toBe(before);

  // An activation is taken from whichever path it names, and from then on 'other' owns the season,
  // so its end counts.
  hear('_ACTIVATE', { item: season('x') }, 'other');
  expect(state().season).toEqual(season('x'));
  hear('_DEACTIVATE', {}, 'other');
  expect(state().season).toBeNull();
});

test('no season means something only for races', () => {
  expect(hear('', { item: null })).toBe(false);
  expect(state()).toMatchObject({ season: { rounds: expect.anything() }, seasonlessPath: LEAGUE });
  expect(hear('', { item: null }, 'virtual-dogs/wyscigi/vdk')).toBe(true);
  expect(state()).toMatchObject({ season: null, activeRoundId: null });
});

// In order: no item, no subscription id, a null item where a season is required, and a round
// without a name.
test.each([
  ['', {}],
  ['', { item: season('x'), subscriptionId: undefined }],
  ['_ACTIVATE', { item: null }],
  ['_ROUND_UPDATED', { item: { ...season('x'), rounds: [{ roundId: 'x' }] } }],
])('a malformed R_ACTIVE_SEASON%s is left to the next handler', (suffix, fields) => {
  const before = state();
  expect(hear(suffix, fields)).toBe(false);
  expect(state()).toBe(before);
});
