/*
 * Shows a screen header with the sport's name and a back button on phone-sized layouts, and
 * nothing on wider ones. The sport comes from the screen's parameters.
 */
import type { ReactNode } from 'react';
import { useUnifiedRouter } from '@/app/router';
import {
  sportHierarchyNameSelector,
  useSportHierarchyDetails,
  useSportHierarchyStore,
} from '@/hierarchy';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { ScreenHeader } from '@/ui/header';
import { NODE_ID } from '@/vocabulary';
import { usePrematchParams } from './PrematchParamsProvider';

/** The header of a screen inside a sport: its name, and the way back. Children stand at the right. */
export function PrematchBreadcrumb({ children }: { children?: ReactNode }) {
  const router = useUnifiedRouter();
  const { sportNodeId } = usePrematchParams();
  const { name } = useSportHierarchyDetails(sportNodeId);
  // The fallback for the title: `||` turns to it when the details have no name or an empty one.
  const nameInTree = useSportHierarchyStore(
    sportHierarchyNameSelector(NODE_ID.ALL_SPORTS, 'prematch', sportNodeId),
  );
  // Stands below the hooks, because React needs the same hooks to run on each render, whatever the
  // width.
  if (!useResponsiveView(BreakpointsQuery.isMobile)) return null;

  return (
    <ScreenHeader
      withDivider
      title={name || nameInTree}
      onBackPress={() => router({ back: true })}
      component={children}
    />
  );
}
