import { useEffect, useState } from 'react';
import { Box } from '@/kit/ui';
import { UnderlinedTabs } from '@/ui/tabs';
import { OfferBadge } from '../lists/OfferBadge';
import { OFFER_QUEUE_QUERY_KEY, refetchOffers } from '../model/offerQueries';
import { OFFER_TABS, type OfferTab, offerTabs } from '../model/vocabulary';
import { OfferItems } from './OfferItems';
import { OfferPotentialWin } from './OfferPotentialWin';

const BADGES = { [OFFER_TABS.QUEUE]: <OfferBadge /> };

/** The customer's bonuses and free bets: the active, the waiting and the past ones. */
export function BonusesScreen() {
  const [activeTab, setActiveTab] = useState<OfferTab>(OFFER_TABS.QUEUE);

  // The counts of waiting offers may be as old as the session.
  useEffect(() => void refetchOffers([OFFER_QUEUE_QUERY_KEY]), []);

  return (
    <Box className="flex-1">
      <UnderlinedTabs
        tabs={offerTabs}
        activeTab={activeTab}
        badges={BADGES}
        onChange={(id) => setActiveTab(offerTabs.find((tab) => tab.id === id)?.id ?? activeTab)}
      />
      {activeTab === OFFER_TABS.QUEUE && <OfferPotentialWin />}
      {/* A new list for each tab, so that each begins at its top. */}
      <OfferItems key={activeTab} activeTab={activeTab} />
    </Box>
  );
}
