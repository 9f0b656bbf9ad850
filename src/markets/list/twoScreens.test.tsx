/*
 * Puts two tabs with a screen of the same event side by side, and checks which of them governs the
 * bet-builder mode that they share and whom a search affects. Each tab has its own focus and its
 * own open flag, while the mode and the search text live in common stores. Opening a tab does not
 * blur the other, so a test has to blur the one in front first.
 */
import { act, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { isBetBuilderActiveSelector, useBetBuilderStore } from '@/betslip/model';
import { createStore } from '@/kit/state';
import { eventId, item } from '@/offer/testing/records';
import { createScreen } from '@/testing/createScreen';
import { useSearchMarketsStore } from '../filters/searchStore';
import { line, marketType } from '../testing/lines';
import { showMarkets } from '../testing/showMarkets';
import { EventMarkets } from './EventMarkets';

const EVENT = eventId(1);

/** A tab in which a screen of the event can be opened and closed. */
function createTab(testID: string) {
  const { Screen, focus, blur } = createScreen(false);
  // A store rather than component state, so that `open` and `close` can switch the screen from
  // outside the rendered tree.
  const useIsOpen = createStore(() => ({ isOpen: false }));
  const Tab = () => (
    <View testID={testID}>
      <Screen>
        {useIsOpen((state) => state.isOpen) && (
          <EventMarkets eventId={EVENT} showFilters={false} scrollEnabled={false} />
        )}
      </Screen>
    </View>
  );
  return {
    Tab,
    focus: () => act(focus),
    blur: () => act(blur),
    // The focus comes first, so that the screen mounts in a tab that is already in front.
    open: () => {
      act(focus);
      act(() => useIsOpen.setState({ isOpen: true }));
    },
    close: () => {
      act(() => useIsOpen.setState({ isOpen: false }));
      // The mode waits for a screen that might take this one's place.
      act(() => jest.runAllTicks());
    },
    prices: () => within(screen.getByTestId(testID)).queryAllByTestId(/OddsButton\./),
  };
}

function showTwoTabs() {
  const [first, second] = [createTab('first'), createTab('second')];
  // Replaces the request for the builder's offer with one that resolves at once and brings
  // nothing.
  useBetBuilderStore.setState({ fetchBetBuilder: () => Promise.resolve() });
  showMarkets(
    <>
      <first.Tab />
      <second.Tab />
    </>,
    item(1, { markets: [line('1')] }),
    [marketType('1')],
  );
  return { first, second };
}

const setMode = (isOn: boolean) =>
  act(() => useBetBuilderStore.getState().setIsActive(EVENT, isOn));
const isModeOn = () => isBetBuilderActiveSelector(EVENT)(useBetBuilderStore.getState());

// The search store outlives a test, so a text left in it would filter the next one's markets. The
// fake timers are needed by `close`, which runs the pending ticks.
beforeEach(() => {
  jest.useFakeTimers();
  useSearchMarketsStore.getState().clearSearchText();
});
afterEach(() => jest.useRealTimers());

test('bet-builder mode ends with the screen in front, not with one behind it', () => {
  const { first, second } = showTwoTabs();
  first.open();
  first.blur();
  second.open();
  setMode(true);

  first.close();
  expect(isModeOn()).toBe(true);
  second.close();
  expect(isModeOn()).toBe(false);
});

test.each([true, false])('a screen that left bet-builder mode %s finds it so again', (isOn) => {
  const { first, second } = showTwoTabs();
  first.open();
  setMode(isOn);
  first.blur();
  second.open();
  setMode(!isOn);

  // With true, the first screen left the mode on and the second turned it off. Coming back to the
  // first must turn it on again, and returning to the second must turn it off.
  second.blur();
  first.focus();
  expect(isModeOn()).toBe(isOn);
  first.blur();
  second.focus();
  expect(isModeOn()).toBe(!isOn);

  second.close();
  first.focus();
  expect(isModeOn()).toBe(isOn);
});

test('a search leaves the cards of a screen in the background alone', () => {
  const { first, second } = showTwoTabs();
  first.open();
  first.blur();
  second.open();

  // No market matches this text. The screen in front loses its prices, while the one behind keeps
  // both prices of its single market.
  act(() => useSearchMarketsStore.getState().setSearchText('zzz'));
  expect(second.prices()).toHaveLength(0);
  expect(first.prices()).toHaveLength(2);
});
