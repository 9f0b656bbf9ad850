import type { EventItem } from '@/offer/records';
import { type EventID, LIVE_MARKET_STATUSES_HIDDEN, type MarketTypeID } from '@/vocabulary';
import type { Banner, MinimalEvent } from './schemas';

/** The market whose odds a banner shows. */
export interface BoundMarket {
  eventId: EventID;
  marketType: MarketTypeID;
}

export interface Viewer {
  isSignedIn: boolean;
  isWebApp: boolean;
  /** The events that the offer store holds. */
  heldEventIds: readonly EventID[];
}

export const isBound = (banner: Banner) => banner.type === 'eventMarket';

export const getEventsIdFromCarouselData = (banners: readonly Banner[]): EventID[] =>
  banners.filter(isBound).flatMap(({ data }) => data?.eventId || []);

export function boundMarketOf({ data }: Banner): BoundMarket | undefined {
  const { eventId, marketType } = data ?? {};
  return eventId && marketType ? { eventId, marketType } : undefined;
}

/** Drops the bound banners whose event takes no bets; the others get what their editor left out. */
export function withEvents(banners: readonly Banner[], events: readonly MinimalEvent[]): Banner[] {
  return banners.flatMap((banner) => {
    if (!isBound(banner)) return banner;
    const event = events.find(({ id }) => id === banner.data?.eventId);
    if (!event?.isBettable || LIVE_MARKET_STATUSES_HIDDEN.has(event.eventStatus)) return [];
    const { competitionPath, eventName } = event;
    return { ...banner, data: { competitionPath, eventName, ...banner.data } };
  });
}

export function isShownTo(banner: Banner, { isSignedIn, isWebApp, heldEventIds }: Viewer) {
  return (
    banner.target !== (isSignedIn ? 'anonymous' : 'loggedin') &&
    (isWebApp ? banner.web : banner.mobile) &&
    (!isBound(banner) || heldEventIds.includes(banner.data?.eventId ?? ''))
  );
}

export const marketOf = (item: EventItem | undefined, type: MarketTypeID) =>
  item?.event.markets.find(({ marketType }) => marketType === type);

/** What has closed under a banner, the graver first. An event that is not held has not. */
export function closureOf(item: EventItem | undefined, type: MarketTypeID) {
  if (LIVE_MARKET_STATUSES_HIDDEN.has(item?.event.matchInfo?.eventStatus)) return 'event';
  const market = marketOf(item, type);
  const isClosed = LIVE_MARKET_STATUSES_HIDDEN.has(market?.state) || market?.isBettable === false;
  return isClosed ? 'market' : undefined;
}
