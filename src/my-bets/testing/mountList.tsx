/*
 * Mounts a component that does nothing but subscribe to a tab's bets, and gives tests the screen's
 * focus controls and the hook's result.
 */
import { createScreen } from '@/testing/createScreen';
import { eventually, mount } from '@/testing/mount';
import { useMyBetsSubscription } from '../feed/useMyBetsSubscription';
import { useMyBetsStore } from '../model/store';
import type { TabStatus } from '../model/vocabulary';

const ALL_DATES = { dateFrom: '2000-01-01T00:00:00Z', dateTo: '2100-01-01T00:00:00Z' };

export const storedIds = () => Object.keys(useMyBetsStore.getState().items);

/** Mounts the subscription of a tab and waits for that many of them. */
export async function mountList(count: number, tabStatus: TabStatus = 'OPEN') {
  const { Screen, focus, blur } = createScreen();
  const rendered = jest.fn<void, [ReturnType<typeof useMyBetsSubscription>]>();
  function List() {
    rendered(useMyBetsSubscription({ tabStatus, ...ALL_DATES }));
    return null;
  }
  await mount(
    <Screen>
      <List />
    </Screen>,
  );
  await eventually(() => expect(storedIds()).toHaveLength(count));
  // `list` is a function because each render records a new result in the mock. Call it again after
  // an update instead of keeping what it returned.
  return { focus, blur, list: () => rendered.mock.lastCall![0] };
}
