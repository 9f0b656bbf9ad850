import type { ReactNode } from 'react';
import { handleFantasyMessage } from '@/fantasy';
import { handleSportHierarchyMessages, SportHierarchyDetailsLoader } from '@/hierarchy';
import { handleCOTDMessage, handlePlayerPropsMessage } from '@/home';
import { MarketTypesRetry } from '@/offer/market-types';
import { handleEventDetailsMessage } from '@/offer/notifications-socket';
import { OfferProvider } from '@/offer/provider';
import { handleVirtualActiveSeasonMessages } from '@/virtual-sports/season';

/**
 * Each feature brings its own handler; the first that consumes a message ends the chain. Their
 * order: fantasy, player props, combo of the day, sport tree, virtual seasons, event details.
 */
const NOTIFICATION_HANDLERS = [
  handleFantasyMessage,
  handlePlayerPropsMessage,
  handleCOTDMessage,
  handleSportHierarchyMessages,
  handleVirtualActiveSeasonMessages,
  handleEventDetailsMessage,
];

/** The offer's sockets live as long as the tabs. */
export function OfferLayout({ children }: { children: ReactNode }) {
  return (
    <OfferProvider notificationHandlers={NOTIFICATION_HANDLERS}>
      <SportHierarchyDetailsLoader />
      <MarketTypesRetry />
      {children}
    </OfferProvider>
  );
}
