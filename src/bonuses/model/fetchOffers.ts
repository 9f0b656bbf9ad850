import { fetchOfferList, type OfferListQuestion } from '@/session/balance';
import { type OfferItem, transformOfferItem } from './offerItem';
import type { OfferTab } from './vocabulary';

export const OFFER_ITEMS_PER_PAGE = 10;

/** Each list has the bonuses before the free bets. An offer that cannot be read is null. */
export type OfferPage = Record<OfferTab, (OfferItem | null)[]>;

/** Up to ten offers of each kind. Without a status all three lists are filled. */
export async function fetchOfferQueryFn(
  status?: OfferListQuestion['status'],
  offset = 0,
): Promise<OfferPage> {
  const fetchKind = (isBonus: boolean) =>
    fetchOfferList({ isBonus, status, size: OFFER_ITEMS_PER_PAGE, offset });
  const [bonuses, freeBets] = await Promise.all([fetchKind(true), fetchKind(false)]);

  const merge = (tab: OfferTab) => [
    ...bonuses[tab].map((record) => record && transformOfferItem(record, true)),
    ...freeBets[tab].map((record) => record && transformOfferItem(record, false)),
  ];
  return { active: merge('active'), queue: merge('queue'), history: merge('history') };
}
