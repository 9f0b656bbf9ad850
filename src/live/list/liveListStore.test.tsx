/*
 * Tests the way of a reply from the queue, through the mounted subscriber, into the list store. A
 * fake socket records what the subscriber sends, and fake timers decide when the queue hands its
 * replies over.
 */
import { act, render } from '@testing-library/react-native';
import { queueLiveListReply } from '@/offer/live-list/replyQueue';
import { NotificationsWebSocketContext } from '@/offer/notifications-socket/context';
import { eventId, item } from '@/offer/testing/records';
import { useLiveListStore } from './liveListStore';
import { LiveListSubscriber } from './LiveListSubscriber';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('replies are applied in order, but none that was still waiting when the sport changed', () => {
  const sent: string[] = [];
  let subscriptionId = '';
  const socket = {
    sendMessage(text: string) {
      const { type, paths, ...message } = JSON.parse(text);
      // The id of the latest message is kept, because receive stamps it on every reply it queues.
      ({ subscriptionId } = message);
      sent.push(`${type} ${paths ?? ''}`.trim());
    },
  };
  const screenOf = (...paths: string[]) => (
    <NotificationsWebSocketContext value={socket}>
      <LiveListSubscriber paths={new Set(paths)} />
    </NotificationsWebSocketContext>
  );
  const receive = (...replies: object[]) =>
    replies.forEach((reply) => queueLiveListReply({ subscriptionId, ...reply }));
  const listOf = (...numbers: number[]) => ({
    type: 'R_EVENTS',
    items: numbers.map((number) => item(number, { markets: [] }).event),
  });
  const joining = (number: number) => ({
    type: 'R_EVENT_DETAILS',
    eventId: eventId(number),
    item: item(number, { markets: [] }).event,
  });
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const held = () => [...useLiveListStore.getState().data.keys()];

  const { rerender } = render(screenOf('soccer', 'futsal'));
  pass(0);
  // Both replies wait together. Event 1 is listed and then hidden, so only 2 is left; in the
  // reverse order 1 would still be held.
  receive(listOf(1, 2), { type: 'R_EVENT_HIDE', eventId: eventId(1) });
  pass(250);
  expect(held()).toEqual([eventId(2)]);
  // Event 2 is held already, so it is neither doubled nor moved: the order is 2, 4 although 4 came
  // first.
  receive(joining(4), joining(2));
  pass(250);
  expect(held()).toEqual([eventId(2), eventId(4)]);

  receive(listOf(3));
  // Only 100 ms pass here, against 250 in the other steps, so the list with event 3 is still
  // queued when the paths change.
  act(() => {
    jest.advanceTimersByTime(100);
    rerender(screenOf('tennis'));
  });
  pass(250);
  expect(held()).toEqual([]);
  expect(sent).toEqual(['Q_EVENTS soccer,futsal', 'Q_UNSUBSCRIBE', 'Q_EVENTS tennis']);
});
