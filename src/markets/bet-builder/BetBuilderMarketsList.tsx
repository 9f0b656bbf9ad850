import { useEffect } from 'react';
import {
  betSlipEventIdsSelector,
  betSlipIsBuilderSelector,
  useBetBuilderStore,
  useBetSlipStore,
} from '@/betslip/model';
import { useFocusEffect } from '@/kit/focus';
import { keepTrying } from '@/kit/keepTrying';
import { useEvent } from '@/offer/event';
import { MarketsList, type MarketsListProps } from '../list/MarketsList';
import { BetBuilderDescriptionTrigger } from './BetBuilderDescriptionTrigger';

/** The markets list in bet-builder mode. It keeps what the builder offers fresh. */
export function BetBuilderMarketsList(props: MarketsListProps) {
  const { eventId } = useEvent();
  const hasBuilder = useBetSlipStore(betSlipIsBuilderSelector);
  // As one text, so that neither a price nor a new order counts as a change.
  const slipEvents = useBetSlipStore((slip) => [...betSlipEventIdsSelector(slip)].sort().join());

  useFocusEffect(() => {
    const { clear, fetchBetBuilder } = useBetBuilderStore.getState();
    clear(slipEvents.split(','), eventId);
    return keepTrying(() => fetchBetBuilder(eventId));
  }, [eventId, slipEvents]);

  // With no legs left in the slip, every selection can be combined again.
  useEffect(() => {
    if (!hasBuilder) useBetBuilderStore.getState().clearCalculatedMarkets(eventId);
  }, [hasBuilder, eventId]);

  return <MarketsList {...props} intro={<BetBuilderDescriptionTrigger />} isAnimated={false} />;
}
