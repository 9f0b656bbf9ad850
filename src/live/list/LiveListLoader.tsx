import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { LiveEventItem, NoEventsView } from '@/event-items';
import { ScrollViewWithFooter } from '@/footer';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { useRefreshControlProvider } from '@/ui/scroll';
import { SkeletonWrapper } from '@/ui/skeleton';
import { EventBaseGroupHeader } from './EventBaseGroupHeader';

interface Props {
  /** What replaces the skeleton when the wait is over. */
  fallback?: ReactNode;
  /** In ms. */
  timeout?: number;
  /** There is nothing to wait for. */
  isEmpty?: boolean;
}

/** Stands in for a list without cards, and can be pulled like it. */
export function LiveListLoader({ fallback = <LiveListEmpty />, timeout, isEmpty }: Props) {
  const { RefreshControl } = useRefreshControlProvider();
  return (
    <ScrollViewWithFooter {...KEYBOARD_SCROLLABLE} refreshControl={RefreshControl}>
      <SkeletonWrapper
        isLoading={!isEmpty}
        isEmptyData
        timeout={timeout}
        layoutSkeleton={<LiveListSkeleton />}
        fallback={fallback}
      />
    </ScrollViewWithFooter>
  );
}

export function LiveListSkeleton() {
  return [0, 1].map((group) => (
    <Box key={group}>
      <EventBaseGroupHeader.Skeleton />
      <LiveEventItem.DefaultSkeleton />
      <LiveEventItem.DefaultSkeleton />
      <LiveEventItem.DefaultSkeleton />
    </Box>
  ));
}

function LiveListEmpty() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="px-4 pb-24">
      <NoEventsView
        testID="NoConentIconView"
        title={t('sb_live:noLiveSports')}
        description={t('sb_live:noLiveSportsInfo')}
      />
    </Box>
  );
}
