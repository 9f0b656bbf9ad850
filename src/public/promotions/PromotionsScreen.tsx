/*
 * Stacks the banner, the tabs and the cards of the chosen tab in one scroll area. The chosen tab
 * is the only state held here; it goes into the list query, so a switch changes the cards and
 * leaves the banner alone. Pulling down refetches the two queries one after the other, the retry
 * button both at once.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { useRefreshQueryControl } from '@/ui/scroll';
import { SkeletonWrapper } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { UnderlinedTabs } from '@/ui/tabs';
import { Colors } from '@/ui/theme';
import { PromotionCards } from './PromotionCards';
import { PROMOTIONS_TABS, type PromotionsTab } from './promotions';
import { PromotionsBanner } from './PromotionsBanner';
import { usePromotionsBanner, usePromotionsList } from './usePromotions';

/**
 * The title keys are put together from the ids: 'active' gives
 * 'vm_common:promotions.activePromotions'. A new tab needs a translation of that form.
 */
const TABS = Object.values(PROMOTIONS_TABS).map((id) => ({
  id,
  title: `vm_common:promotions.${id}Promotions`,
}));

/**
 * Counts the children of the scroll area: 0 is the banner, 1 the tabs, 2 the list. A child added
 * above the tabs moves this number.
 */
const TABS_PLACE = [1];

/** The operator's promotions, running and finished. Each opens its page. */
export function PromotionsScreen() {
  const { t } = useRazoruzuTranslation();
  const [tab, setTab] = useState<PromotionsTab>(PROMOTIONS_TABS.ACTIVE);
  const banner = usePromotionsBanner();
  // A tab opened for the first time is pending again. A failed refetch does not set isLoadingError
  // while older items are there, so the cards stay.
  const list = usePromotionsList(tab);
  // By default refetch resolves even when the request fails, so a failing banner does not keep the
  // list from being refreshed.
  const refreshControl = useRefreshQueryControl(async () => {
    await banner.refetch();
    await list.refetch();
  });

  return (
    <ScrollArea
      className="flex-1"
      contentContainerClassName="gap-4 py-4 md:gap-6 md:py-6"
      refreshControl={refreshControl}
      stickyHeaderIndices={TABS_PLACE}
      testID="promotions"
    >
      <PromotionsBanner
        id={banner.id}
        isLoading={banner.isPending}
        isLoadingError={banner.isLoadingError}
        thumbnailUrl={banner.thumbnailUrl}
      />
      <Box className="bg-background">
        <UnderlinedTabs
          activeTab={tab}
          onChange={(id) => setTab(id as PromotionsTab)}
          tabs={TABS}
        />
      </Box>
      <SkeletonWrapper
        holdUntilSettled
        isLoading={list.isPending}
        layoutSkeleton={<ActivityIndicator color={Colors.brandYellow} className="py-10" />}
      >
        {list.isLoadingError ? (
          <LoadingFailed
            title={t('vm_common:promotions.loadingFailed')}
            onRetry={() => Promise.all([banner.refetch(), list.refetch()])}
            className="px-4 py-10"
          />
        ) : (
          <PromotionCards items={list.items} />
        )}
      </SkeletonWrapper>
    </ScrollArea>
  );
}
