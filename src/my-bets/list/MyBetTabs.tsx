/*
 * Offers the open and the completed bets as two tabs, while the caller holds the selection.
 */
import { UnderlinedTabs } from '@/ui/tabs';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import { readTab, type TabStatus } from '../model/vocabulary';

const TABS = [
  { id: MY_BET_TAB_STATUS.OPEN, title: 'sb_myBets:active' },
  { id: MY_BET_TAB_STATUS.COMPLETED, title: 'sb_myBets:completed' },
];

interface Props {
  tabStatus: TabStatus;
  /** Also for the tab that is selected already. */
  onChange: (tab: TabStatus) => void;
}

/**
 * An id that `readTab` does not recognise is reported as the current tab, so the caller always
 * receives a valid one.
 */
export function MyBetTabs({ tabStatus, onChange }: Props) {
  return (
    <UnderlinedTabs
      tabs={TABS}
      activeTab={tabStatus}
      onChange={(id) => onChange(readTab(id) ?? tabStatus)}
    />
  );
}
