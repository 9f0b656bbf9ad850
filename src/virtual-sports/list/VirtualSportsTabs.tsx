/*
 * Shows the sports as tabs with icon and name, and scrolls to the active one. The active path
 * comes from the parent, which has resolved it against the offer, so a press changes the choice
 * and the highlight follows from there. While there are no sports, a placeholder holds the strip's
 * height.
 */
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import {
  sportHierarchyIsPathsEmptySelector,
  sportHierarchyTabsSelector,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { isWebApp } from '@/kit/runMode';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { LegacyImage } from '@/ui/images';
import { ANSWER_TIMEOUT_MS, SkeletonWrapper } from '@/ui/skeleton';
import { NODE_ID } from '@/vocabulary';
import { useVirtualSportsStore } from '../store';
import { StaticUnderlinedTab, StaticUnderlinedTabs } from './StaticUnderlinedTabs';

/**
 * The height of a filled strip: 56 for an `h-14` tab at a rem of 16, and 1 for the border below.
 * Placeholder and tabs must agree, or the page jumps when the sports arrive.
 */
const STRIP_HEIGHT = 57;

/**
 * Made once and shared with the list screen, so that the strip and the page below it judge by the
 * same status.
 */
export const virtualSportsStatusSelector = sportHierarchyIsPathsEmptySelector(
  NODE_ID.ALL_SPORTS,
  'virtual',
);

export function VirtualSportsTabs({ activePath }: { activePath?: string }) {
  const sports = useSportHierarchyStoreWithEq(
    sportHierarchyTabsSelector(NODE_ID.ALL_SPORTS, 'virtual'),
  );
  const { isLoading } = useSportHierarchyStoreWithEq(virtualSportsStatusSelector);
  if (sports.length === 0) {
    // There may be none. The strip then stays empty, over the page that says so.
    return (
      <SkeletonWrapper
        isLoading={isLoading}
        isEmptyData
        timeout={ANSWER_TIMEOUT_MS}
        height={STRIP_HEIGHT}
        fallback={<Box className="border-b border-border" style={{ height: STRIP_HEIGHT }} />}
      />
    );
  }

  return (
    <StaticUnderlinedTabs
      testID="virtual-sports-tabs"
      data={sports}
      keyExtractor={({ path }) => path}
      renderTab={(sport) => <SportTab {...sport} isActive={sport.path === activePath} />}
      scrollsTo={activePath}
    />
  );
}

interface SportTabProps {
  path: string;
  icon: string;
  name: string;
  isActive: boolean;
}

function SportTab({ path, icon, name, isActive }: SportTabProps) {
  const router = useUnifiedRouter();
  // On the web the route carries the choice, and `useVirtualSportsChoice` stores it when the link
  // arrives. The link names no competition, so null is stored for it and the first one is shown.
  // Elsewhere the store is written directly and the route stays as it is.
  const choose = () =>
    isWebApp
      ? router(DASHBOARD_ROUTES.VIRTUAL_SPORTS.navigate(path))
      : useVirtualSportsStore.getState().setActiveSportPath(path);

  return (
    <StaticUnderlinedTab
      testID={`sport-tab-${path}`}
      isActive={isActive}
      onPress={choose}
      className={cn('h-14 px-3', isWebApp ? 'min-w-27.5' : 'min-w-20')}
    >
      <LegacyImage
        testID="sport-tab-icon"
        src={`/${isActive ? 'graphical' : 'system'}/sport/${icon}.svg`}
        fallback="/graphical/sport/all-sports.svg"
        priority="high"
        width={24}
        height={24}
      />
      <Text className={cn('text-md leading-4', isActive ? 'text-white' : 'text-base-100')}>
        {name}
      </Text>
    </StaticUnderlinedTab>
  );
}
