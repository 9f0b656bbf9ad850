import { createScreen } from '@/testing/createScreen';
import { eventually, mount } from '@/testing/mount';
import { useMyBetsSubscription } from '../feed/useMyBetsSubscription';
import { useMyBetsStore } from '../model/store';

export const storedIds = () => Object.keys(useMyBetsStore.getState().items);

/** Mounts the subscription of the open bets and waits for that many of them. */
export async function mountList(count: number) {
  const { Screen, focus, blur } = createScreen();
  const drawn = jest.fn<void, [ReturnType<typeof useMyBetsSubscription>]>();
  function List() {
    drawn(useMyBetsSubscription({ tabStatus: 'OPEN' }));
    return null;
  }
  await mount(
    <Screen>
      <List />
    </Screen>,
  );
  await eventually(() => expect(storedIds()).toHaveLength(count));
  return { focus, blur, list: () => drawn.mock.lastCall![0] };
}
