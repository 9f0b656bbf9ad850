/*
 * Sends maintenance lists through the operator's socket and records which view mounts, the app or
 * the notice. The order in `shown` therefore proves each switch, and also that a broken message
 * causes none.
 */
import { useEffect } from 'react';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { MaintenanceModeProvider, MaintenanceModeSubscription } from '.';

const operator = withOperator();

const total = { maintenanceModeType: 'TOTAL_MAINTENANCE_MODE' };

async function announce(...windows: object[]) {
  await operator.control.send({
    path: '/online-api/v1/maintenance-mode',
    text: JSON.stringify(windows),
  });
  await pause(20);
}

test('the notice replaces the app only while a valid list holds an active window', async () => {
  const shown: string[] = [];
  function View({ name }: { name: string }) {
    useEffect(() => void shown.push(name), [name]);
    return null;
  }
  forgetRecordedCalls();
  await mount(
    <>
      <MaintenanceModeProvider type="TOTAL_MAINTENANCE_MODE" notice={<View name="notice" />}>
        <View name="app" />
      </MaintenanceModeProvider>
      <MaintenanceModeSubscription />
    </>,
  );

  // Until the socket is open, an announcement reaches nobody.
  await eventually(async () => {
    // Repeating this adds no entry: the notice stays mounted, so its effect does not run again.
    await announce({ ...total, active: true });
    expect(shown).toEqual(['app', 'notice']);
  });

  // The unknown kind is reported once, and the active window beside it keeps the notice up.
  await announce({ ...total, maintenanceModeType: 'PARTIAL' }, { ...total, active: true });
  await eventually(() => expect(recordedCalls('reporter', 'captureException')).toHaveLength(1));
  // Two more reports follow: `endDate` is a number instead of a string, and the next message is no
  // list. Neither brings the app back.
  await announce({ ...total, endDate: 1798387200000, active: true });
  await operator.control.send({ path: '/online-api/v1/maintenance-mode', text: '{}' });
  await eventually(() => expect(recordedCalls('reporter', 'captureException')).toHaveLength(3));
  expect(shown).toEqual(['app', 'notice']);

  // A window without `active` counts as false, so neither of these is in force.
  await announce({ ...total, active: false }, total);
  await eventually(() => expect(shown).toEqual(['app', 'notice', 'app']));
});
