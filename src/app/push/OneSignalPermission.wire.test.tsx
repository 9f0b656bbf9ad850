/*
 * Checks that a pop-up which is done from the start still hands on its turn when another one joins
 * during the same mount.
 */
import { useEffect } from 'react';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { mount } from '@/testing/mount';
import { useAuthStore } from '../auth';
import { NotificationQueueWrapper, useNotificationQueueStore } from '../popups';
import { OneSignalPermission } from './OneSignalPermission';

/**
 * Its effect runs after that of its sibling, which has just marked onesignal as shown. Joining
 * restarts the round at onesignal, so the turn has to be passed a second time.
 */
function JoinsTheQueue() {
  useEffect(() => useNotificationQueueStore.getState().register('regulations'), []);
  return null;
}

afterEach(() => getQueryClient().clear());

test('a session that was asked already passes the turn on, also when a pop-up joins just then', async () => {
  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  getQueryClient().setQueryData(['oneSignalPermission', 'S101'], true);

  await mount(
    <QueryProvider>
      <NotificationQueueWrapper id="onesignal">
        <OneSignalPermission />
        <JoinsTheQueue />
      </NotificationQueueWrapper>
    </QueryProvider>,
  );

  expect(useNotificationQueueStore.getState().currentNotificationId).toBe('regulations');
});
