import { DASHBOARD_ROUTES } from '@/app/routes';
import { EventBaseMarketsBarSkeleton } from '@/event-items';
import { useRemoveNonExistentFavourites } from '@/favourites';
import { reconnect } from '@/kit/network';
import { Box } from '@/kit/ui';
import { useMarketTypes } from '@/offer/market-types';
import { UnseenScreenTitle } from '@/ui/header';
import { RefreshControlProvider, useRefreshControlProvider } from '@/ui/scroll';
import { SkeletonWrapper } from '@/ui/skeleton';
import { LiveEventFavourites } from './favourites/LiveEventFavourites';
import { LiveList } from './list/LiveList';
import { LiveListSkeleton } from './list/LiveListLoader';
import { LiveEventTabsProvider, useLiveEventTabsStore } from './sport-tabs/LiveEventTabsProvider';
import { LivesTabs } from './sport-tabs/LivesTabs';
import { liveEventTabsIsFavouriteSelector } from './sport-tabs/selectors';

/** The live tab: a tab for each sport in play, over that sport's events or over the favourites. */
export function LiveListScreen() {
  useRemoveNonExistentFavourites();
  const { isLoading, isFetched } = useMarketTypes();

  return (
    <Box testID="live-screen" className="flex-1 overflow-hidden bg-base-800">
      <UnseenScreenTitle titleKey={DASHBOARD_ROUTES.LIVE.name} />
      <SkeletonWrapper
        // Only the first attempt counts: a retry must not take the list away.
        isLoading={isLoading && !isFetched}
        onRetry={reconnect}
        layoutSkeleton={<LivesLoading />}
      >
        <LivesContent />
      </SkeletonWrapper>
    </Box>
  );
}

function LivesLoading() {
  return (
    <>
      <LivesTabs.Skeleton />
      <EventBaseMarketsBarSkeleton />
      <LiveListSkeleton />
    </>
  );
}

function LivesContent() {
  return (
    <RefreshControlProvider>
      <LiveEventTabsProvider>
        <LivesTabs.Item />
        <LivesSwitcher />
      </LiveEventTabsProvider>
    </RefreshControlProvider>
  );
}

/** A pull builds the list anew, which then asks for its events again. */
function LivesSwitcher() {
  const { uniqueKey } = useRefreshControlProvider();
  const isFavourites = useLiveEventTabsStore(liveEventTabsIsFavouriteSelector);
  return isFavourites ? <LiveEventFavourites key={uniqueKey} /> : <LiveList key={uniqueKey} />;
}
