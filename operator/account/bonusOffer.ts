import { DAY } from '../frame/clock';

export type BonusOffer = {
  offerName: string;
  offerType: 'TURNOVER_BALANCE_FREEBET' | 'TURNOVER_BONUS';
  offerId: number;
  offerQueueId: number;
  offerStatus: 'AWAITING_ACTIVATION' | 'ACTIVE' | 'OFFER_COMPLETED_AND_CLOSED' | 'OFFER_EXPIRED';
  offerValue: number;
  activationTime?: number;
  validTo: number;
  leftToWager: number;
};

const FREE_BET = 'TURNOVER_BALANCE_FREEBET';
const BONUS = 'TURNOVER_BONUS';

export function offersOfJan(sinceMs: number): BonusOffer[] {
  const longAgoMs = sinceMs - 30 * DAY;
  return [
    offer(123, 501, FREE_BET, 20, 'ACTIVE', sinceMs),
    offer(124, 502, BONUS, 50, 'ACTIVE', sinceMs),
    { ...offer(125, 503, FREE_BET, 10, 'AWAITING_ACTIVATION', sinceMs), activationTime: undefined },
    { ...offer(121, 499, FREE_BET, 15, 'OFFER_COMPLETED_AND_CLOSED', longAgoMs), leftToWager: 0 },
    offer(122, 500, BONUS, 100, 'OFFER_EXPIRED', longAgoMs),
  ];
}

export function activeOffers(offers: BonusOffer[]) {
  return offers.filter(({ offerStatus }) => offerStatus === 'ACTIVE');
}

export function activeOffer(offers: BonusOffer[], type: BonusOffer['offerType']) {
  return activeOffers(offers).find(({ offerType }) => offerType === type);
}

export function offerRecord(bonusOffer: BonusOffer, customerId: number, origin: string) {
  const { offerType, offerQueueId, offerValue } = bonusOffer;
  const isFreeBet = offerType === FREE_BET;
  return {
    ...bonusOffer,
    [isFreeBet ? 'turnoverBalanceFreebetId' : 'turnoverBonusId']: offerQueueId + 100,
    bonusValue: offerValue,
    totalToWager: offerValue,
    wagerTimes: 1,
    isSeenByCustomer: true,
    offerPlayerInfo: {
      imageUrl: `${origin}/cdn/assets/profile/Bonus.png`,
      rulesPageUrl: `${origin}/promotions/${isFreeBet ? 'freebet' : 'bonus'}`,
      playerInfo: isFreeBet ? 'Freebet' : 'Bonus',
      offerCode: `${isFreeBet ? 'FB' : 'B'}${offerValue}`,
    },
    customerId,
    eventAdditionalData: { activationSource: {}, info: '' },
  };
}

function offer(
  offerId: number,
  offerQueueId: number,
  offerType: BonusOffer['offerType'],
  offerValue: number,
  offerStatus: BonusOffer['offerStatus'],
  activationTime: number,
): BonusOffer {
  return {
    offerName: `${offerType === FREE_BET ? 'Freebet' : 'Bonus'} ${offerValue}`,
    offerType,
    offerId,
    offerQueueId,
    offerStatus,
    offerValue,
    activationTime,
    validTo: activationTime + 8 * DAY,
    leftToWager: offerValue,
  };
}
