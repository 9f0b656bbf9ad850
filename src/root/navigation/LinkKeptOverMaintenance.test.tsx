import { act, render } from '@testing-library/react-native';
import { MAINTENANCE_MODE_TYPE, useMaintenanceModeStore } from '@/app/maintenance';
import { UnifiedRouterContext } from '@/app/router';
import { recordedCalls } from '@/platform/recorder';
import { LinkKeptOverMaintenance } from './LinkKeptOverMaintenance';

const TOTAL = { id: 1, maintenanceModeType: MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE };

const setMaintenance = (active: boolean) =>
  act(async () => useMaintenanceModeStore.getState().setMaintenanceModes([{ ...TOTAL, active }]));

test('a link that reaches the running app under the notice is followed once, at its end', async () => {
  const router = jest.fn();
  render(
    <UnifiedRouterContext value={router}>
      <LinkKeptOverMaintenance />
    </UnifiedRouterContext>,
  );
  await setMaintenance(true);
  const openLink = recordedCalls('links', 'onLink').at(-1)?.args[0] as (link: string) => void;
  openLink('kelvaro://chat');
  openLink('kelvaro://live');
  expect(router).not.toHaveBeenCalled();

  for (const active of [false, true, false]) await setMaintenance(active);
  expect(router.mock.calls).toEqual([[{ path: 'kelvaro://live' }]]);
});
