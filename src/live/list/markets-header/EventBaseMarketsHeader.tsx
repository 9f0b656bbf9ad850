/*
 * Shows the chosen market, the names of its selections and its line, and lets the user change
 * them. The choice is not held here but in EventBaseMarketsHeaderProvider, which must be an
 * ancestor. A pick goes up through its setters and comes back resolved through the context, to
 * this bar and to the cards alike.
 */
import { EventBaseMarketsBar, EventBaseMarketsBarSkeleton, openMarketPicker } from '@/event-items';
import { removeModal } from '@/kit/modals';
import { ModalOption } from '@/ui/modal';
import { ANSWER_TIMEOUT_MS, SkeletonWrapper } from '@/ui/skeleton';
import { useCardsMarket, useEventBaseMarketsHeader } from './EventBaseMarketsHeaderProvider';

const PICKER_KEY = 'event-market-modal';

/** The bar above the live list, in which the market of all its cards is chosen. */
export function EventBaseMarketsHeader({ isLoading }: { isLoading: boolean }) {
  const header = useEventBaseMarketsHeader();
  // The width comes from the cards' context, so that the titles stand over the cards' buttons.
  const { oddsWidth } = useCardsMarket();
  const { market, marketNames, total, lowerTotal, higherTotal, setActiveTotal } = header;

  function pick(marketName: string) {
    header.setActiveMarket(marketName);
    removeModal(PICKER_KEY);
  }

  // The options are fixed at the press. If a market has gone by the time it is picked,
  // resolveChoice falls back to the first one on offer.
  const openPicker = () =>
    openMarketPicker(
      PICKER_KEY,
      <>
        {marketNames.map((name, index) => (
          <ModalOption
            key={name}
            title={name}
            isChosen={name === market?.marketName}
            isFirst={index === 0}
            onPress={() => pick(name)}
          />
        ))}
      </>,
    );

  return (
    <SkeletonWrapper
      isLoading={isLoading}
      timeout={ANSWER_TIMEOUT_MS}
      layoutSkeleton={<EventBaseMarketsBarSkeleton />}
      fallback={<EventBaseMarketsBar />}
    >
      <EventBaseMarketsBar
        marketName={market?.marketName}
        selectionNames={header.selectionNames}
        totals={
          total ? { lower: lowerTotal, higher: higherTotal, onChange: setActiveTotal } : undefined
        }
        oddsWidth={oddsWidth}
        isWholeBarPressable
        onOpenPicker={marketNames.length > 1 ? openPicker : undefined}
      />
    </SkeletonWrapper>
  );
}
