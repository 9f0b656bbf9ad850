import { shallowEqual } from 'fast-equals';
import { type ReactNode, useState } from 'react';
import { sportHierarchyTabsStatesSelector, useSportHierarchyStoreWithEq } from '@/hierarchy';
import { createRequiredContext } from '@/kit/hooks';
import { usePrematchParams } from '../list/PrematchParamsProvider';
import { type CompetitionTab, firstTab, nextTab } from './tabs';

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
  const { categoryPath, competitionPath: path } = usePrematchParams().shown;
  const [lacksEvents, lacksOutrights] = useSportHierarchyStoreWithEq(
    sportHierarchyTabsStatesSelector(categoryPath, 'prematch', path),
  );
  const offer = { path, hasEvents: !lacksEvents, hasOutrights: !lacksOutrights };
  const [activeTab, changeTab] = useState(firstTab(offer));
  const [seenOffer, setSeenOffer] = useState(offer);

  if (!shallowEqual(offer, seenOffer)) {
    setSeenOffer(offer);
    changeTab(nextTab(activeTab, seenOffer, offer));
  }

  const hasBothTabs = offer.hasEvents && offer.hasOutrights;
  return <TabsContext value={{ activeTab, changeTab, hasBothTabs }}>{children}</TabsContext>;
}
