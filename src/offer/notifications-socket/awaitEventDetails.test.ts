/*
 * Checks how long a player's event may stay in the store while its question is unanswered. Each
 * case stores the event, opens the question, starts the wait and lets something happen just before
 * the time is up, under fake timers. At the end the right answer must leave the event shown in
 * every case.
 */
import { dispatch, eventItemSelector, pushEventItem, store } from '../store';
import { quietSocket } from '../testing/quietSocket';
import { eventId, item } from '../testing/records';
import {
  awaitEventDetails,
  expectEventDetails,
  handleEventDetailsMessage,
} from './handleEventDetailsMessage';

const ID = eventId(1);
/**
 * The player's id matters: when the wait runs out, an item without one is left alone.
 */
const HIS = { ...item(1), playerId: 'sr:player:7' };

const isShown = () => eventItemSelector(store.getState(), ID) !== undefined;
const answer = (subscriptionId: string) =>
  handleEventDetailsMessage({
    type: 'R_EVENT_DETAILS',
    eventId: ID,
    subscriptionId,
    item: HIS.event,
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { what: 'nothing', stays: false },
  { what: 'his answer', happens: () => answer('his'), stays: true },
  { what: "another player's answer", happens: () => answer('of another'), stays: false },
  { what: 'the screen left', happens: (leave: () => void) => leave(), stays: true },
  {
    what: 'all markets by the legacy socket',
    // This item carries no player's id, so the timeout spares it.
    happens: () => dispatch(pushEventItem({ ...item(1), isWhole: true })),
    stays: true,
  },
])(
  'after $what within 5 s the event stays: $stays; a late answer brings it back',
  ({ happens, stays }) => {
    dispatch(pushEventItem(HIS));
    const asked = { eventId: ID, playerId: HIS.playerId };
    const leave = expectEventDetails('his', asked);
    awaitEventDetails(asked, quietSocket());

    // One millisecond short of the limit, so the event must still be there whatever has happened.
    jest.advanceTimersByTime(4999);
    happens?.(leave);
    expect(isShown()).toBe(true);
    jest.advanceTimersByTime(60_000);
    expect(isShown()).toBe(stays);

    answer('his');
    expect(isShown()).toBe(true);
    // The open questions live in a map shared by the whole module, so each case has to withdraw
    // its own.
    leave();
  },
);
