import { DAY } from '../frame/clock';
import type { Forms } from '../frame/forms';

export const END_STATUSES = [
  'OFFER_ACTIVATION_EXPIRED',
  'OFFER_COMPLETED_AND_CLOSED',
  'OFFER_EXPIRED',
  'REJECTED_BY_PLAYER',
  'CANCELLED_BY_ADMIN',
] as const;
export type EndStatus = (typeof END_STATUSES)[number];

export type BonusOffer = {
  offerName: string;
  /** Also the wallet that its money is in while it is active. */
  offerType: 'TURNOVER_BALANCE_FREEBET' | 'TURNOVER_BONUS';
  offerId: number;
  offerQueueId: number;
  offerStatus: 'AWAITING_ACTIVATION' | 'ACTIVE' | EndStatus;
  offerValue: number;
  activationTime?: number;
  validTo: number;
  leftToWager: number;
};

export const FREE_BET = 'TURNOVER_BALANCE_FREEBET';
export const BONUS = 'TURNOVER_BONUS';
/** The calendar knows its gifts by their name. */
export const GIFT_NAME = 'Freebet świąteczny';

export function offersOfJan(sinceMs: number): BonusOffer[] {
  const longAgoMs = sinceMs - 30 * DAY;
  return [
    activated(waitingOffer(123, 501, FREE_BET, 20, sinceMs), sinceMs),
    activated(waitingOffer(124, 502, BONUS, 50, sinceMs), sinceMs),
    waitingOffer(125, 503, FREE_BET, 10, sinceMs),
    {
      ...activated(waitingOffer(121, 499, FREE_BET, 15, longAgoMs), longAgoMs),
      offerStatus: 'OFFER_COMPLETED_AND_CLOSED',
      leftToWager: 0,
    },
    {
      ...activated(waitingOffer(122, 500, BONUS, 100, longAgoMs), longAgoMs),
      offerStatus: 'OFFER_EXPIRED',
      leftToWager: 86,
    },
  ];
}

/** The money in anna's bonus wallet. */
export const offersOfAnna = (sinceMs: number): BonusOffer[] => [
  activated(waitingOffer(131, 511, BONUS, 20, sinceMs), sinceMs),
];

export function activeOffers(offers: BonusOffer[]) {
  return offers.filter(({ offerStatus }) => offerStatus === 'ACTIVE');
}

export function activeOffer(offers: BonusOffer[], type: BonusOffer['offerType']) {
  return activeOffers(offers).find(({ offerType }) => offerType === type);
}

export function offerRecord(
  bonusOffer: BonusOffer,
  customerId: number,
  origin: string,
  forms: Forms,
) {
  const { offerType, offerQueueId, offerValue } = bonusOffer;
  const isFreeBet = offerType === FREE_BET;
  const turnoverId = isFreeBet ? 'turnoverBalanceFreebetId' : 'turnoverBonusId';
  const record = {
    ...bonusOffer,
    [turnoverId]: offerQueueId + 100,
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
    betSlipConditions: conditionsOf(isFreeBet, forms),
  };
  const needed = neededMembers(bonusOffer, turnoverId, forms);
  const optional = Object.keys(record).filter((name) => !needed.includes(name));
  return forms.numerics(forms.leanOrNull(record, optional as (keyof typeof record)[]), [
    'customerId',
  ]);
}

/** Without these nobody could tell what the offer is, or do with it what its status allows. */
function neededMembers(
  { offerName, offerStatus, offerType }: BonusOffer,
  turnoverId: string,
  forms: Forms,
) {
  const isFreeBet = offerType === FREE_BET;
  const always = [
    'customerId',
    'offerPlayerInfo',
    forms.pick('worth', ['offerValue', 'bonusValue']),
  ];
  // A pushed offer without a type is a bonus.
  if (isFreeBet) always.push('offerType');
  if (offerName === GIFT_NAME) always.push('offerName', 'validTo');
  if (offerStatus === 'AWAITING_ACTIVATION') return [...always, 'offerStatus', 'offerQueueId'];
  if (offerStatus !== 'ACTIVE') return always;
  // The slip pays with a free bet by its `offerId`.
  const id = isFreeBet ? 'offerId' : forms.pick('id', [turnoverId, 'offerId']);
  return [...always, id];
}

export function waitingOffer(
  offerId: number,
  offerQueueId: number,
  offerType: BonusOffer['offerType'],
  offerValue: number,
  sinceMs: number,
): BonusOffer {
  return {
    offerName: `${offerType === FREE_BET ? 'Freebet' : 'Bonus'} ${offerValue}`,
    offerType,
    offerId,
    offerQueueId,
    offerStatus: 'AWAITING_ACTIVATION',
    offerValue,
    validTo: sinceMs + 8 * DAY,
    leftToWager: offerValue,
  };
}

function activated(offer: BonusOffer, activationTime: number): BonusOffer {
  return { ...offer, offerStatus: 'ACTIVE', activationTime };
}

/** What a customer reads on the card. The stand-in takes every bet all the same. */
const conditionsOf = (isFreeBet: boolean, forms: Forms) => {
  const conditions = {
    slipBetTypes: isFreeBet ? [100, 0] : [0],
    slipMinStake: 2,
    outcomeMinOdds: 1.5,
    outcomeAllInEventTypes: [1, 2],
    betBuilderRequired: false,
    ...(!isFreeBet && {
      combinationMinOdds: 3,
      minOutcomesWithMinOdds: { minOdds: 1.5, minNumberOfOutcomes: 2 },
      remoteOutcomeAllInCategoryIds: [{ categoryLvl1: '1' }, { categoryLvl1: '5' }],
    }),
  };
  return forms.leanOrNull(conditions, Object.keys(conditions) as (keyof typeof conditions)[]);
};
