import { toDecimalText } from '@/kit/decimal';
import { OFFER_ITEMS_PER_PAGE, type OfferPage } from '../model/fetchOffers';
import type { OfferItem } from '../model/offerItem';
import { OFFER_TABS, type OfferTab } from '../model/vocabulary';

/** A full page of either kind may have a next one. */
export function hasNextPage(lastPage: OfferPage, tab: OfferTab): boolean {
  // One that cannot be read may be of either kind.
  const countOf = (isBonus: boolean) =>
    lastPage[tab].filter((offer) => !offer || offer.isBonus === isBonus).length;
  return Math.max(countOf(true), countOf(false)) >= OFFER_ITEMS_PER_PAGE;
}

export function joinPages(pages: readonly OfferPage[]): Record<OfferTab, OfferItem[]> {
  const join = (tab: OfferTab) =>
    pages.flatMap((page) => page[tab]).filter((offer) => offer !== null);
  return {
    active: join(OFFER_TABS.ACTIVE),
    queue: join(OFFER_TABS.QUEUE),
    history: join(OFFER_TABS.HISTORY),
  };
}

/** In PLN. */
export function sumOffers(offers: readonly OfferItem[]): number {
  const sum = offers.reduce((total, { offerValue }) => total + offerValue, 0);
  return Number(toDecimalText(sum, 2));
}
