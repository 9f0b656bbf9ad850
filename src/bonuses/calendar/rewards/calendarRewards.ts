import type { OfferItem } from '../../model/offerItem';
import { christmasOffersWithActivationSelector, isCalendarOfferExpired } from '../christmasOffers';

export interface CalendarReward {
  activationTime: number;
  /** In PLN. */
  amount: number;
  isBonus: boolean;
  isClaimed: boolean;
}

/** One for each day on which the customer has received a gift, the newest first. */
export function toCalendarRewards(gifts: readonly OfferItem[]): CalendarReward[] {
  return christmasOffersWithActivationSelector(gifts)
    .map(({ activationTime, offerValue, isBonus, offerStatus }) => ({
      activationTime: activationTime ?? 0,
      amount: offerValue,
      isBonus,
      isClaimed: !isCalendarOfferExpired(offerStatus),
    }))
    .sort((one, other) => other.activationTime - one.activationTime);
}
