/*
 * Lets fake time pass after event details were asked for and checks when the event leaves the
 * store. The first test starts the wait directly and plays the messages and the answer itself; the
 * second goes through an asker on a quiet socket.
 */
import { dispatch, eventItemSelector, pushEventItem, store } from '../../store';
import { quietSocket } from '../../testing/quietSocket';
import { eventId, item } from '../../testing/records';
import { createAsker } from './askedDetails';
import { awaitDetails, stopAwaitingDetails } from './awaitedDetails';

const ID = eventId(1);

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test.each([
  { what: 'silence', lifeS: undefined, answerS: undefined, goneS: undefined },
  { what: 'a live line without an answer', lifeS: 1, answerS: undefined, goneS: 5 },
  { what: 'a stall that ends with the answer', lifeS: 8, answerS: 10, goneS: undefined },
  { what: 'a stall that ends without it', lifeS: 8, answerS: undefined, goneS: 13 },
])('after $what the event is gone at second $goneS', ({ lifeS, answerS, goneS }) => {
  // A bare event target is enough here: nothing arrives on it but what the loop below dispatches.
  const socket = Object.assign(new EventTarget(), { readyState: WebSocket.OPEN }) as WebSocket;
  dispatch(pushEventItem(item(1)));
  awaitDetails(ID, socket);

  let goneAt: number | undefined;
  for (let second = 1; second <= 60; second++) {
    jest.advanceTimersByTime(1000);
    // Comes after the timers of that second. Life at second 8 thus gives second 13, five seconds
    // on, while life at second 1 leaves the end at 5, counted from the question.
    if (second === lifeS) socket.dispatchEvent(new MessageEvent('message', { data: 'pong' }));
    if (second === answerS) stopAwaitingDetails(ID);
    // Keeps the first second without the item; it stays undefined if the item outlasts all 60.
    if (!eventItemSelector(store.getState(), ID)) goneAt ??= second;
  }
  expect(goneAt).toBe(goneS);
});

test('on a line that is quiet but alive an event without an answer is gone after 5 s', () => {
  dispatch(pushEventItem(item(1)));
  createAsker()([ID], quietSocket());

  jest.advanceTimersByTime(4999);
  expect(eventItemSelector(store.getState(), ID)).toBeDefined();
  jest.advanceTimersByTime(1);
  expect(eventItemSelector(store.getState(), ID)).toBeUndefined();
});
