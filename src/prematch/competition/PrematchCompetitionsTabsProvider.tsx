/*
 * Holds which of a competition's two tabs is active and shares it through context. The customer's
 * choice is state, corrected during render by what the hierarchy store has on offer.
 */
import { type ReactNode, useState } from 'react';
import { sportHierarchyTabsStatesSelector, useSportHierarchyStoreWithEq } from '@/hierarchy';
import { createRequiredContext } from '@/kit/hooks';
import { usePrematchParams } from '../list/PrematchParamsProvider';
import { type CompetitionTab, tabWithOffer } from './tabs';

interface Tabs {
  activeTab: CompetitionTab;
  changeTab: (tab: CompetitionTab) => void;
  hasBothTabs: boolean;
}

const [TabsContext, usePrematchCompetitionsTabs] = createRequiredContext<Tabs>(
  'PrematchCompetitionsTabsProvider',
);
export { usePrematchCompetitionsTabs };

export const usePrematchIsPrematchTab = () =>
  usePrematchCompetitionsTabs().activeTab === 'PREMATCH';

export function PrematchCompetitionsTabsProvider({ children }: { children: ReactNode }) {
  const { shown, isOutright } = usePrematchParams();
  const { categoryPath, competitionPath } = shown;
  const [lacksEvents, lacksOutrights] = useSportHierarchyStoreWithEq(
    sportHierarchyTabsStatesSelector(categoryPath, 'prematch', competitionPath),
  );
  const offer = { hasEvents: !lacksEvents, hasOutrights: !lacksOutrights };
  // `isOutright` only sets the starting tab; a later change of it has no effect while the provider
  // stays mounted.
  const [chosenTab, changeTab] = useState<CompetitionTab>(isOutright ? 'OUTRIGHTS' : 'PREMATCH');
  // With PREMATCH chosen and only outrights on offer this gives OUTRIGHTS, which the next line
  // stores. React then renders again at once, and the two are equal, so it does not loop.
  const activeTab = tabWithOffer(chosenTab, offer);
  // Kept, so that events that come later do not take the outrights away.
  if (activeTab !== chosenTab) changeTab(activeTab);

  const hasBothTabs = offer.hasEvents && offer.hasOutrights;
  return <TabsContext value={{ activeTab, changeTab, hasBothTabs }}>{children}</TabsContext>;
}
