/*
 * Checks when a link opened around a maintenance notice is followed again. The component is
 * mounted with a mock router, links and notification taps reach it through the recorded platform
 * listeners, and the maintenance store is switched to play the server. Fake timers move the clock,
 * because the component compares the time a link was opened with the start of the notice.
 */
import { act, render } from '@testing-library/react-native';
import { useFeaturesStore } from '@/app/flags';
import { MAINTENANCE_MODE_TYPE, useMaintenanceModeStore } from '@/app/maintenance';
import { OneSignalService } from '@/app/push/oneSignalService';
import { UnifiedRouterContext } from '@/app/router';
import type { PushClick } from '@/platform/push';
import { recordedCalls } from '@/platform/recorder';
import { LinkKeptOverMaintenance } from './LinkKeptOverMaintenance';

const TOTAL = { id: 1, maintenanceModeType: MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE };

const router = jest.fn();
/**
 * Passes a fresh array each time, since the component recognises news from the server by a changed
 * reference.
 */
const setMaintenance = (active: boolean) =>
  act(async () => useMaintenanceModeStore.getState().setMaintenanceModes([{ ...TOTAL, active }]));

function openLink(link: string) {
  // The listener registered last belongs to the component mounted for the current test.
  const listener = recordedCalls('links', 'onLink').at(-1)?.args[0] as (link: string) => void;
  listener(link);
}

function tapNotification(launchURL: string) {
  act(() => OneSignalService.initialize('app'));
  const { args } = recordedCalls('push', 'addClickListener').at(-1)!;
  (args[0] as (click: PushClick) => void)({ notification: { launchURL } });
}

beforeEach(async () => {
  jest.useFakeTimers();
  router.mockClear();
  render(
    <UnifiedRouterContext value={router}>
      <LinkKeptOverMaintenance />
    </UnifiedRouterContext>,
  );
  await setMaintenance(false);
});
afterEach(() => jest.useRealTimers());

test('a link that reaches the running app under the notice is followed once, at its end', async () => {
  await setMaintenance(true);
  openLink('kelvaro://chat');
  openLink('kelvaro://live');
  jest.advanceTimersByTime(3_600_000);
  expect(router).not.toHaveBeenCalled();

  // The first all-clear follows the newer link and forgets it, so the second notice has nothing to
  // repeat. The hour that passed does not count: a link opened under the notice never grows too
  // old.
  for (const active of [false, true, false]) await setMaintenance(active);
  expect(router.mock.calls).toEqual([[{ path: 'kelvaro://live' }]]);
});

test.each([
  ['a link', 2, 1, openLink],
  ['a notification', 2, 1, tapNotification],
  ['a link', 600, 0, openLink],
])(
  '%s opened %i s before the notice is followed again %i times',
  async (_, seconds, times, open) => {
    open('kelvaro://live');
    // The component looks back 60 seconds from the start of the notice: a link opened 2 seconds
    // before it is followed again, one opened 600 seconds before it is not.
    jest.advanceTimersByTime(seconds * 1000);
    for (const active of [true, false]) await setMaintenance(active);
    expect(router).toHaveBeenCalledTimes(times);
  },
);

test.each([
  ['is followed after the notice of the flags, which came later', true, 1],
  ['counts as followed when the flags were there', false, 0],
])('a link before an all-clear %s', async (_, isLoading, times) => {
  // With the flags still loading, the all-clear keeps the link, and the notice raised by the flag
  // below ends in one call. With the flags loaded, the all-clear drops the link and no call
  // follows.
  useFeaturesStore.setState({ isLoading });
  openLink('kelvaro://live');
  await setMaintenance(false);
  const { setIsMobileMaintenanceModeEnabled } = useMaintenanceModeStore.getState();
  for (const isOn of [true, false]) await act(async () => setIsMobileMaintenanceModeEnabled(isOn));
  expect(router).toHaveBeenCalledTimes(times);
});
