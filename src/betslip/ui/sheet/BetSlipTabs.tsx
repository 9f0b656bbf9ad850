/*
 * Draws the slip's tab strip from the store and writes a chosen tab back to it. While Multiwin is
 * switched off its tab is filtered out, and an effect moves a slip that stands on it to the type
 * automaticBetType works out.
 */
import { useEffect } from 'react';
import {
  automaticBetType,
  betSlipTabSelector,
  betSlipTabsSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
  useIsMultiwinEnabled,
} from '@/betslip/model';
import { UnderlinedTabs } from '@/ui/tabs';
import { BetType } from '@/vocabulary';

export function BetSlipTabs() {
  const tabs = useBetSlipStoreWithEq(betSlipTabsSelector);
  const activeTab = useBetSlipStore(betSlipTabSelector);
  const isMultiwinEnabled = useIsMultiwinEnabled();

  // A saved slip can stand on a tab that is no longer offered.
  useEffect(() => {
    if (isMultiwinEnabled || activeTab !== BetType.MULTIWIN) return;
    // Read when the effect runs and not subscribed to, so other changes to the slip do not run it
    // again.
    const slip = useBetSlipStore.getState();
    slip.changeActiveTab(automaticBetType(slip));
  }, [isMultiwinEnabled, activeTab]);

  if (!tabs) return null;
  return (
    <UnderlinedTabs
      tabs={tabs.filter(({ id }) => isMultiwinEnabled || id !== BetType.MULTIWIN)}
      activeTab={activeTab}
      onChange={(id) => {
        // An id that is not among the tabs changes nothing.
        const tab = tabs.find((offered) => offered.id === id);
        if (tab) useBetSlipStore.getState().changeActiveTab(tab.id);
      }}
    />
  );
}
