/*
 * Joins the tab strip, the tooltip and the body of a grouped market inside the common card. The
 * caller supplies the tabs and the body component; the card remembers the choice and hands the
 * active tab to the body.
 */
import type { ComponentType } from 'react';
import { Box } from '@/kit/ui';
import type { MarketTypeID } from '@/vocabulary';
import { CardTabs } from '../group/CardTabs';
import { MarketWrapper } from '../group/MarketWrapper';
import { useCardState } from '../list/cardMemory';
import { GroupedMarketsTooltip } from './GroupedMarketsTooltip';
import type { GroupedMarketTab } from './groupTabs';

interface Props {
  testID: string;
  title: string;
  marketTypeIds: readonly MarketTypeID[];
  tabs: readonly GroupedMarketTab[];
  isOpen?: boolean;
  /**
   * Pass a component declared at module level: one created during render would be a new type each
   * time and remount the body.
   */
  Body: ComponentType<{ tab: GroupedMarketTab }>;
}

/** The card of every grouped market. While the chosen tab is away, the first one stands in. */
export function GroupedMarketsCard({ testID, title, marketTypeIds, tabs, isOpen, Body }: Props) {
  const [chosenId, setChosenId] = useCardState('tab', tabs[0]?.id);
  // The remembered id is not overwritten. If B is chosen and disappears, A shows, and B is active
  // again once it returns.
  const activeTab = tabs.find(({ id }) => id === chosenId) ?? tabs[0];
  if (!activeTab) return null;

  return (
    <MarketWrapper
      testID={testID}
      title={title}
      marketTypeIds={marketTypeIds}
      tooltip={<GroupedMarketsTooltip marketName={title} marketTypeIds={marketTypeIds} />}
      isOpen={isOpen}
    >
      <Box className="border-t border-border bg-base-400 px-3">
        <CardTabs tabs={tabs} activeTabId={activeTab.id} onTabPress={setChosenId} />
      </Box>
      <Body tab={activeTab} />
    </MarketWrapper>
  );
}
