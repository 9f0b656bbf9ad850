/*
 * Mounts the screen with a fake navigation and one event, and checks when it goes back by itself.
 * The helper pushes the event a second time to force another render, so a screen that left twice
 * would show as two calls.
 */
import { NavigationContext } from '@react-navigation/core';
import { act, screen } from '@testing-library/react-native';
import { UnifiedRouterContext } from '@/app/router';
import { showMarkets } from '@/markets/testing/showMarkets';
import type { FixturePlayer } from '@/offer/records';
import { dispatch, pushEventItem } from '@/offer/store';
import { eventId, item, name } from '@/offer/testing/records';
import { AdvancedPlayerPropsScreen } from './AdvancedPlayerPropsScreen';

// Without a subscription, the only event data is what the test puts in the store.
jest.mock('@/offer/notifications-socket', () => ({ useEventDetailsSubscription() {} }));

const PLAYER = 'sr:player:7';
/**
 * The player's own id differs from the one in the route, which stands only among the mappings.
 */
const NOWAK = { id: 'op:7', name: name('Nowak, Jan Maria'), mappings: { BR: PLAYER } };

function open(params: object | undefined, players?: FixturePlayer[]) {
  const goBack = jest.fn();
  const navigation = {
    goBack,
    // With false here the screen would not leave at all, and the cases that expect one call would
    // fail.
    canGoBack: () => true,
    isFocused: () => true,
    getParent: () => undefined,
    addListener: () => () => {},
  };
  const event = item(1, { fixture: { players } });
  showMarkets(
    <UnifiedRouterContext value={jest.fn()}>
      <NavigationContext value={navigation as never}>
        <AdvancedPlayerPropsScreen route={{ params }} />
      </NavigationContext>
    </UnifiedRouterContext>,
    event,
    [],
  );
  // Any later message renders the screen again.
  act(() => dispatch(pushEventItem({ ...event, playerId: PLAYER })));
  // The caller counts the calls after both renders.
  return goBack;
}

// The last column is the number of times the screen goes back. '%E0%A4' is a cut-off UTF-8
// sequence, on which plain decodeURIComponent throws. An undefined line-up means wait, an empty
// one means that the player is missing.
test.each([
  ['no parameters', undefined, [NOWAK], 1],
  ['an id that is no event', { eventId: '%E0%A4', playerId: PLAYER }, [NOWAK], 1],
  ['an id that is no player', { eventId: eventId(1), playerId: 'op:7' }, [NOWAK], 1],
  ['a player who is not in the line-up', { eventId: eventId(1), playerId: PLAYER }, [], 1],
  ['no line-up yet', { eventId: eventId(1), playerId: PLAYER }, undefined, 0],
])('whether the screen goes back with %s', (_, params, players, times) => {
  expect(open(params, players)).toHaveBeenCalledTimes(times);
});

test('encoded parameters find the player, also under a mapped id', () => {
  // Encoding turns 'sr:player:7' into 'sr%3Aplayer%3A7', which is no valid id until the screen
  // decodes it.
  const params = { eventId: encodeURIComponent(eventId(1)), playerId: encodeURIComponent(PLAYER) };
  expect(open(params, [NOWAK])).not.toHaveBeenCalled();
  const heading = screen.getByTestId('advanced-player-props-header-player-name');
  expect(heading.props.children).toBe('JAN MARIA\nNOWAK');
});
