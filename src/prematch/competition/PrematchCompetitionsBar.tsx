/*
 * Draws the controls above a competition's rows. The active tab is read from and written to the
 * tabs context, and the list's context serves to scroll up on a change. A phone gets the prematch
 * filters, a wider window gets `FilterTabs`, and the outrights tab gets neither.
 */
import { useState } from 'react';
import { FilterTabs, HeaderContainer } from '@/event-items';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { UnderlinedTabs } from '@/ui/tabs';
import { PrematchFilters, usePrematchFilter } from '../list/PrematchFilters';
import { usePrematchList } from '../list/PrematchListProvider';
import {
  usePrematchCompetitionsTabs,
  usePrematchIsPrematchTab,
} from './PrematchCompetitionsTabsProvider';
import { useCompetition } from './useCompetition';

const PREMATCH_TABS = [
  { id: 'PREMATCH', title: 'sb_sports:preMatch' },
  { id: 'OUTRIGHTS', title: 'sb_sports:outrights' },
] as const;

/** The pinned row: the two tabs and, above events, the time filter and the market that they show. */
export function PrematchCompetitionsBar() {
  const { sportId } = useCompetition();
  const isPhone = useResponsiveView(BreakpointsQuery.isMobile);

  return (
    <Box className="bg-background">
      <PrematchCompetitionsTabs />
      {usePrematchIsPrematchTab() && (
        <>
          <Box className="p-2">{isPhone ? <PrematchFilters /> : <WideFilters />}</Box>
          <HeaderContainer sportId={sportId} />
        </>
      )}
    </Box>
  );
}

/**
 * Returning null removes only the tabs: the bar decides on the filters by the active tab, so a
 * competition with events alone still has them.
 */
function PrematchCompetitionsTabs() {
  const list = usePrematchList();
  const { activeTab, changeTab, hasBothTabs } = usePrematchCompetitionsTabs();
  if (!hasBothTabs) return null;

  // `onChange` comes when the indicator has arrived. By then the scroll to the top has begun.
  return (
    <UnderlinedTabs
      tabs={PREMATCH_TABS}
      activeTab={activeTab}
      onWillChange={() => list?.scrollToTop()}
      onChange={(id) => changeTab(id === 'OUTRIGHTS' ? id : 'PREMATCH')}
    />
  );
}

function WideFilters() {
  // `useState` keeps the value of the first render, so a later change of the prematch filter does
  // not reach `initialFilter` while this stays mounted.
  const [initialFilter] = useState(usePrematchFilter());
  return <FilterTabs initialFilter={initialFilter} style={{ justifyContent: 'flex-end' }} />;
}
