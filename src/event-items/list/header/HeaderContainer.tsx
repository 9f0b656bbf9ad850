/*
 * Connects the bar above a list to the active market store. `HeaderContainer` turns the sport's
 * active market id into a market type and chooses between the skeleton, an empty bar and
 * `ActiveMarket`, which works out the name, the button titles and the steps between lines. A step
 * writes the new line to the store, and the bar follows by rendering from it again.
 */
import { useLanguage } from '@/app/i18n';
import {
  currentActiveMarketTotalSelector,
  currentActiveMarketTypeSelector,
  hasTotalMarketsSelector,
  totalMarketsSelector,
  useActiveMarketStore,
  useActiveMarketStoreWithEq,
} from '@/offer/active-market';
import { useBaseMarkets } from '@/offer/configuration';
import { type MarketType, useMarketTypes } from '@/offer/market-types';
import { SkeletonWrapper } from '@/ui/skeleton';
import { EventBaseMarketsBar, EventBaseMarketsBarSkeleton } from './EventBaseMarketsBar';
import { MARKET_MODAL_KEY, MarketModalItems } from './MarketModalItems';
import { getActiveMarket, getActiveMarketName, getTotalLabels } from './marketNames';
import { openMarketPicker } from './openMarketPicker';

const SKELETON_TIMEOUT_MS = 2000;

/** The bar above a list: names the market that the sport's rows show, and lets one change it. */
export function HeaderContainer({ sportId, isLoading }: { sportId: string; isLoading?: boolean }) {
  const { getMarketTypeById } = useMarketTypes();
  const baseMarkets = useBaseMarkets();
  const typeId = useActiveMarketStore(currentActiveMarketTypeSelector(sportId));
  const hasTotals = useActiveMarketStore(hasTotalMarketsSelector(sportId));
  const type =
    typeId && baseMarkets.getBaseMarketByActiveMarketId(sportId, typeId, getMarketTypeById);

  // The key mounts the wrapper anew for another sport, so that no loading state carries over from
  // the last one.
  return (
    <SkeletonWrapper
      key={sportId}
      isLoading={isLoading}
      timeout={SKELETON_TIMEOUT_MS}
      fallback={<EventBaseMarketsBar />}
      layoutSkeleton={<EventBaseMarketsBarSkeleton hasTotals={hasTotals} />}
    >
      {type ? (
        <ActiveMarket sportId={sportId} type={type} hasTotals={hasTotals} />
      ) : (
        <EventBaseMarketsBar />
      )}
    </SkeletonWrapper>
  );
}

function ActiveMarket(props: { sportId: string; type: MarketType; hasTotals: boolean }) {
  const { sportId, type, hasTotals } = props;
  const language = useLanguage();
  const markets = useActiveMarketStoreWithEq(totalMarketsSelector(sportId));
  const total = useActiveMarketStore(currentActiveMarketTotalSelector(sportId));

  const totals = markets.map(({ specifierValues }) => specifierValues?.total);
  const index = totals.indexOf(total);
  const market = markets[index];
  const steps = {
    lower: totals[index - 1],
    higher: totals[index + 1],
    onChange: (line: string) => useActiveMarketStore.getState().setActiveMarketTotal(sportId, line),
  };

  return (
    <EventBaseMarketsBar
      marketName={getActiveMarketName(type, language)}
      selectionNames={
        hasTotals
          ? market && getTotalLabels(market, type, language)
          : getActiveMarket(type, language)
      }
      totals={hasTotals ? steps : undefined}
      onOpenPicker={() =>
        openMarketPicker(MARKET_MODAL_KEY, <MarketModalItems sportId={sportId} />)
      }
    />
  );
}
