/*
 * Feeds wire replies to the combo feed's handler and reads the ids that its list then holds. The
 * combo feed stands for what createTipsFeed does: order, activation, update, removal and refusal
 * of messages. The list is shared by the tests, so it goes back to its initial state before each.
 */
import { comboOfTheDayFeed } from '../combo-of-the-day/feed';
import { combo, reply } from './testing/tips';

const { list, handleMessage } = comboOfTheDayFeed;

const at = (id: string, orderNumber: number, changes = {}) =>
  combo(id, { orderNumber, ...changes });
const set = (...items: object[]) => reply('R_SET_COMBO_OF_THE_DAY', { items });
const activate = (item: object) => reply('R_ACTIVATE_COMBO_OF_THE_DAY', { item });
const update = (item: object) => reply('R_UPDATE_COMBO_OF_THE_DAY', { item });
const deactivate = (itemId: string) => reply('R_DEACTIVATE_COMBO_OF_THE_DAY', { itemId });

/**
 * Neither sorted nor all active, so a kept order and a dropped item both show in the ids.
 */
const UNSORTED = set(at('c', 3), at('a', 1), at('off', 2, { active: false }));

beforeEach(() => list.setState(list.getInitialState()));

test.each<[string, unknown[], string[]]>([
  ['a full set keeps its order, without the inactive', [UNSORTED], ['c', 'a']],
  [
    'an activation sorts all, and follows its equals',
    [UNSORTED, activate(at('b', 1))],
    ['a', 'b', 'c'],
  ],
  ['a known id is listed once, by its new number', [UNSORTED, activate(at('a', 4))], ['c', 'a']],
  ['an update moves nothing', [UNSORTED, update(at('a', 0))], ['c', 'a']],
  ['unknown ids change nothing', [UNSORTED, update(at('x', 1)), deactivate('x')], ['c', 'a']],
  ['a deactivation removes', [UNSORTED, deactivate('c')], ['a']],
  ['an activation brings an empty list back', [set(), activate(at('b', 1))], ['b']],
  ['an activation shows before the first full set', [activate(at('b', 1))], ['b']],
  ['the full set replaces it', [activate(at('b', 1)), UNSORTED], ['c', 'a']],
])('%s', (_, messages, ids) => {
  // The handler returns true for a message it took, so one refused message fails the row.
  expect(messages.every(handleMessage)).toBe(true);
  expect(list.getState().ids).toEqual(ids);
});

test('the newer item of an activation holds', () => {
  // The stored combo has a total of 6, from 2 × 3.
  [UNSORTED, activate(at('a', 1, { totalOdds: 9 }))].forEach(handleMessage);
  expect(list.getState().items.get('a')?.totalOdds).toBe(9);
});

// The second and third bear a type of this feed, so it is the schema that refuses them.
test.each([
  ['of another feed', reply('R_SET_PLAYER_PROPS', { items: [] })],
  ['without a subscription', { type: 'R_SET_COMBO_OF_THE_DAY', items: [] }],
  ['with a bad item', set(combo('a', { totalOdds: null }))],
  ['that is no record', null],
])('a message %s is left to the next handler', (_, message) => {
  expect(handleMessage(message)).toBe(false);
  // Still null, not an empty list: a refused message must not end the wait for the first set.
  expect(list.getState().ids).toBeNull();
});
