// An event's markets
export { EventMarkets } from './list/EventMarkets';
export { hasOutrightOfferSelector } from './lines/selectors';
export { AdvancedPlayerPropsMarkets } from './player-page/AdvancedPlayerPropsMarkets';

// The prematch event screen, and what other event screens share with it
export { PrematchEventScreen } from './event-screen/PrematchEventScreen';
export { UnderlinedTabsWithBetBuilder } from './bet-builder/UnderlinedTabsWithBetBuilder';
export { getBackgroundVariantSourceBySportId } from './event-screen/backgrounds';
export {
  useIsEventChatButtonAvailable,
  useNavigateToEventChat,
} from './event-screen/ChatEventButton';
export { liveEventDetailsTabs } from './event-screen/detailsTabs';
export { decodeEventId, useBackNavigation } from './event-screen/navigation';
export { EventGate } from './event-screen/EventGate';
export { KickOffMemory } from './list/kickOffMemory';
export { useEventScreen } from './event-screen/useEventScreen';
export { useEventStatus } from './event-screen/useEventStatus';
export { useOpenMarketsNumber } from './event-screen/useOpenMarketsNumber';
export { useEventDetailsTab } from './event-screen/useEventDetailsTab';

// A player's name, also for the home page and the fantasy screens
export { formatName } from './top-player/offer/playerNames';
