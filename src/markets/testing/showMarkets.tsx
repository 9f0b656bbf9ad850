/*
 * Sets up stores and providers so that market components can be rendered in a test, and lets the
 * test push market updates afterwards. Rendering comes first, as it puts the event into the stores
 * that later updates change.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { UnifiedRouterContext } from '@/app/router';
import { initialBetSlipState, useBetBuilderStore, useBetSlipStore } from '@/betslip/model';
import { useEventsDataStore } from '@/offer/events-data';
import { MARKET_TYPES_KEY, type MarketType } from '@/offer/market-types';
import type { EventItem, MarketRecord } from '@/offer/records';
import { dispatch, pushEventItem, removeEventItem, updateEventItem } from '@/offer/store';
import { eventId } from '@/offer/testing/records';
import { ThemeProvider } from '@/ui/theme';

/** Renders markets with no operator behind them, over an empty slip. */
export function showMarkets(markets: ReactElement, item: EventItem, types: MarketType[]) {
  // These stores are shared by all tests in a module, so whatever an earlier test left in the slip
  // must be cleared.
  useBetSlipStore.setState(initialBetSlipState);
  useBetBuilderStore.setState({ ids: {} });
  // Removing the item first means an event with the same id starts afresh.
  dispatch(removeEventItem(item.id), pushEventItem(item));
  useEventsDataStore.getState().pushEventData(item.event);

  // With an infinite `gcTime` the client sets no clean-up timer, which could otherwise outlive the
  // test. The market types are put straight into the cache under their key.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  client.setQueryData([MARKET_TYPES_KEY], new Map(types.map((type) => [type._id, type])));
  render(
    <QueryClientProvider client={client}>
      <UnifiedRouterContext value={() => {}}>
        <ThemeProvider>{markets}</ThemeProvider>
      </UnifiedRouterContext>
    </QueryClientProvider>,
  );
}

/** As the feed sends them: whole markets, with nothing in common with the stored ones. */
export function receiveMarkets(...markets: MarketRecord[]) {
  // The JSON round trip creates new objects throughout, so components that compare by reference
  // see every part as changed.
  const updatedMarkets: MarketRecord[] = JSON.parse(JSON.stringify(markets));
  const updates = [{ type: 'markets-updated' as const, updatedMarkets }];
  // `act` lets React finish the resulting renders before the test goes on. The update is addressed
  // to event 1, the one that `line` builds its markets for.
  act(() => dispatch(updateEventItem({ id: eventId(1), version: 2, updates })));
}

/** The components inside a `MarketOddsButton`, by the names that `recordRenders` gives. */
export const PARTS_OF_A_BUTTON =
  /^(OddsButton.*|BasePressable|Pressab.*|View|Text.*|PriceText|Mark(Arrow|Edge)|ChangeOddsArrow)$/;
