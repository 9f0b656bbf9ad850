/*
 * Fills the place of a live list that has no cards: skeletons while loading, and after that a
 * message. It scrolls and takes the shared refresh control, so the user can pull it as well. A
 * retry renews the connection and then raises the key of the refresh provider.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { LiveEventItem, NoEventsView } from '@/event-items';
import { ScrollViewWithFooter } from '@/footer';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { reconnect } from '@/kit/network';
import { Box } from '@/kit/ui';
import { useRefreshControlProvider } from '@/ui/scroll';
import { SkeletonWrapper } from '@/ui/skeleton';
import { useOfferAction } from '@/ui/status';
import { EventBaseGroupHeader } from './EventBaseGroupHeader';

interface Props {
  /**
   * While this is true the skeletons show, whatever the fallback is.
   */
  isLoading: boolean;
  /** Once it is known that there are no cards. */
  fallback?: ReactNode;
}

/** Stands in for a list without cards, and can be pulled like it. */
export function LiveListLoader({ isLoading, fallback = <LiveListEmpty /> }: Props) {
  const { RefreshControl, setUniqueKey } = useRefreshControlProvider();

  function retry() {
    reconnect();
    // The key just has to differ from the one before; counting up from the latest value ensures
    // that, even with two retries in a row.
    setUniqueKey((key) => key + 1);
  }

  // The data is always marked as empty, because this view is used where there are no cards; the
  // end of loading thus leads to the fallback.
  return (
    <ScrollViewWithFooter {...KEYBOARD_SCROLLABLE} refreshControl={RefreshControl}>
      <SkeletonWrapper
        isLoading={isLoading}
        isEmptyData
        onRetry={retry}
        layoutSkeleton={<LiveListSkeleton />}
        fallback={fallback}
      />
    </ScrollViewWithFooter>
  );
}

export function LiveListSkeleton() {
  // Two groups of three cards, built from the skeletons of the header and the card.
  return [0, 1].map((group) => (
    <Box key={group}>
      <EventBaseGroupHeader.Skeleton />
      <LiveEventItem.DefaultSkeleton />
      <LiveEventItem.DefaultSkeleton />
      <LiveEventItem.DefaultSkeleton />
    </Box>
  ));
}

/**
 * Also shows when a caller passes undefined as the fallback, since the default applies then too.
 */
function LiveListEmpty() {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  return (
    <Box className="px-4 pb-24">
      <NoEventsView
        testID="NoConentIconView"
        title={t('sb_live:noLiveSports')}
        description={t('sb_live:noLiveSportsInfo')}
        action={seeOffer}
      />
    </Box>
  );
}
