import { useWindowDimensions } from 'react-native';
import { favouriteLiveEventsIdsCountSelector, useFavouritesStore } from '@/favourites';
import { useSportHierarchyStoreWithEq } from '@/hierarchy';
import { isMobile } from '@/kit/runMode';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { ANSWER_TIMEOUT_MS, SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';
import { UnderlinedTabs } from '@/ui/tabs';
import { createThemedStyles } from '@/ui/theme';
import { useLiveEventTabsStore, useLiveEventTabsStoreWithEq } from './LiveEventTabsProvider';
import {
  liveEventIconsSelector,
  liveEventTabsActivePathSelector,
  liveEventTabsSelector,
  liveSportsStatusSelector,
} from './selectors';
import { liveFavTab } from './tabsStore';

/**
 * Shared by the strip, its skeleton and the empty strip, so that what lies below does not jump
 * when one replaces another.
 */
const LIVE_TAB_HEIGHT = 57;
const LIVE_TAB_WIDTH = isMobile ? 80 : 110;

/**
 * Keyed by the tab's path, as the icons are. The element is made once and the counter reads its
 * own store, so a new count does not render the whole strip again.
 */
const BADGES = { [liveFavTab.path]: <LiveEventTabFavouriteCounter /> };

/**
 * The skeleton does not read the tabs store, so it can also stand outside LiveEventTabsProvider,
 * where Item cannot.
 */
export const LivesTabs = { Item: SportTabs, Skeleton: SportTabsSkeleton };

function SportTabs() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  // This selector and the one for icons build a new result at each call, hence the hook that
  // compares contents.
  const tabs = useLiveEventTabsStoreWithEq(liveEventTabsSelector);
  const icons = useLiveEventTabsStoreWithEq(liveEventIconsSelector);
  const activePath = useLiveEventTabsStore(liveEventTabsActivePathSelector);
  // Actions are picked one by one. Reading the whole state would render the strip again in
  // mid-slide, when isChangingTab flips.
  const prepareForNewTab = useLiveEventTabsStore((state) => state.prepareForNewTab);
  const changeTab = useLiveEventTabsStore((state) => state.changeTab);
  // This return must stay below the hooks, as their number may not differ between renders.
  if (tabs.length === 0) return <NoSportTabs />;

  return (
    <UnderlinedTabs
      testID="underlined-tabs-scrollbar"
      scrollEnabled
      layout={{ width, height: LIVE_TAB_HEIGHT }}
      tabs={tabs}
      icons={icons}
      badges={BADGES}
      activeTab={activePath}
      defaultIndex={1}
      onWillChange={prepareForNewTab}
      onChange={changeTab}
      tabStyles={styles.tab}
      tabContainerStyles={styles.iconOverTitle}
      iconContainerStyles={styles.icon}
      labelContainerStyles={styles.label}
      indicatorStyles={styles.indicator}
    />
  );
}

/** Nothing may be live. The strip then stays empty, over the list that says so. */
function NoSportTabs() {
  // The status is that of the tree from which the tabs are made, which tells a tree still loading
  // from one without sports.
  const { isLoading } = useSportHierarchyStoreWithEq(liveSportsStatusSelector);
  return (
    <SkeletonWrapper
      isLoading={isLoading}
      isEmptyData
      timeout={ANSWER_TIMEOUT_MS}
      layoutSkeleton={<SportTabsSkeleton />}
      fallback={<Box className="border-b border-base-400" style={{ height: LIVE_TAB_HEIGHT }} />}
    />
  );
}

function LiveEventTabFavouriteCounter() {
  const count = useFavouritesStore(favouriteLiveEventsIdsCountSelector);
  // A count of zero shows no badge at all.
  if (count === 0) return null;
  return (
    <Box className="absolute top-1 right-3 h-3.5 min-w-3.5 justify-center rounded-full bg-primary px-1">
      <Text
        testID="live-favourites-counter"
        className="text-center text-sm leading-3.5 font-bold text-base-900"
      >
        {count}
      </Text>
    </Box>
  );
}

/**
 * Place 1 is drawn as active because the favourites come first when enabled, and the store opens
 * on the first sport behind them. The row cuts off places that do not fit.
 */
function SportTabsSkeleton() {
  return (
    <Box
      testID="live-tabs-skeleton"
      className="flex-row overflow-hidden border-b border-base-400"
      style={{ height: LIVE_TAB_HEIGHT }}
    >
      {[0, 1, 2, 3, 4, 5].map((place) => (
        <Box
          key={place}
          className={cn(
            'w-21 items-center justify-center gap-1 border-b-3',
            place === 1 ? 'border-primary bg-base-500' : 'border-transparent',
          )}
        >
          <SkeletonLoader height={24} minWidth={24} />
          <SkeletonLoader height={12} minWidth={50} />
        </Box>
      ))}
    </Box>
  );
}

/**
 * The indicator is as high as the tab, so it gives the active one its background as well as the
 * line beneath.
 */
const useStyles = createThemedStyles(({ colors }) => ({
  // The strip's border makes up the rest.
  tab: { minHeight: LIVE_TAB_HEIGHT - 1, minWidth: LIVE_TAB_WIDTH, paddingHorizontal: 8 },
  // Static, so that the counter finds its corner in the tab and not in the title.
  iconOverTitle: { position: 'static', flexDirection: 'column', gap: 2 },
  label: { position: 'static' },
  icon: { marginRight: 0 },
  indicator: {
    height: '100%',
    borderBottomWidth: 3,
    borderColor: colors.brandYellow,
    backgroundColor: colors.dark500,
  },
}));
