/*
 * Drives the real queue store, first by calling its actions directly and then through mounted
 * components. Both tests share that store and the auth store, so each starts from an empty queue
 * and the initial session.
 */
import { useEffect } from 'react';
import { mount, pause } from '@/testing/mount';
import { initialState, useAuthStore } from '../auth';
import { NotificationQueueProvider, useNotificationQueueStore } from '.';

/**
 * Good for calling the actions, which read the state afresh; the data in this snapshot goes stale,
 * so `current` asks the store again.
 */
const queue = useNotificationQueueStore.getState();
const current = () => useNotificationQueueStore.getState().currentNotificationId;

beforeEach(() => {
  useNotificationQueueStore.setState({ queue: [], currentNotificationId: null });
  useAuthStore.setState(initialState);
});

test('pop-ups take their turns by rank, whatever order they come in', () => {
  // Each row holds an action, its id and whose turn it is afterwards. When regulations joins in
  // the fourth row, the round restarts at onesignal, although that one has been shown already.
  const story = [
    ['register', 'bonusFreebets', 'bonusFreebets'],
    ['register', 'onesignal', 'onesignal'],
    ['markShown', 'onesignal', 'bonusFreebets'],
    ['register', 'regulations', 'onesignal'],
    ['markShown', 'onesignal', 'regulations'],
    ['register', 'onesignal', 'regulations'],
    ['resetShown', 'bonusFreebets', 'regulations'],
    ['markShown', 'unknown', 'regulations'],
    ['markShown', 'regulations', 'bonusFreebets'],
    ['markShown', 'bonusFreebets', null],
    ['resetShown', 'unknown', null],
    ['resetShown', 'bonusFreebets', 'bonusFreebets'],
    ['unregister', 'onesignal', 'bonusFreebets'],
    ['unregister', 'bonusFreebets', null],
  ] as const;

  const played = story.map(([action, id]) => {
    queue[action](id);
    return [action, id, current()];
  });
  expect(played).toEqual(story);
});

test("a customers' pop-up is mounted only during its turn and leaves with the session", async () => {
  let isMounted = false;
  function Popup() {
    useEffect(() => {
      isMounted = true;
      return () => void (isMounted = false);
    }, []);
    return null;
  }
  queue.register('onesignal');
  await mount(
    <NotificationQueueProvider id="regulations" requireSignIn>
      <Popup />
    </NotificationQueueProvider>,
  );

  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  await pause();
  expect(isMounted).toBe(false);
  queue.markShown('onesignal');
  await pause();
  expect(isMounted).toBe(true);
  useAuthStore.setState(initialState);
  await pause();
  // The turn is null although onesignal is still queued: leaving during one's turn names no
  // successor.
  expect([isMounted, current()]).toEqual([false, null]);
});
