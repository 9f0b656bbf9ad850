import { z } from 'zod';

const number = z.number().nullish();
const text = z.string().nullish();
const flag = z.boolean().nullish();
const numbers = z.array(z.number()).nullish();
const texts = z.array(z.string()).nullish();
const categoryPaths = z
  .array(z.object({ categoryLvl1: text, categoryLvl2: text, categoryLvl3: text }))
  .nullish();

const ActivationSource = z.object({
  sourceType: text,
  sourceId: number,
  sourceOfferDefinitionId: number,
  sourceOfferId: number,
  sourceAdminId: number,
  sourceBetSlipId: number,
  sourceBetSlipCombinationId: number,
  sourceTransactionId: number,
  sourceAssignCodeId: number,
  sourceLottoCouponId: number,
  sourceCustomerId: number,
});

const Money = z.object({
  amount: number,
  cents: number,
  centsLong: number,
  currency: text,
  zero: flag,
  negativeAmount: flag,
  positiveAmount: flag,
});

const BetSlipConditions = z.object({
  slipRegisterMethods: numbers,
  slipBetTypes: numbers,
  slipMinStake: number,
  slipMaxStake: number,
  slipMinNumberOfOutcomes: number,
  slipMaxNumberOfOutcomes: number,
  combinationMinOdds: number,
  combinationMaxOdds: number,
  combinationMinNumberOfOutcomes: number,
  outcomeMinOdds: number,
  betBuilderRequired: flag,
  minOutcomesWithMinOdds: z
    .object({
      minNumberOfOutcomes: number,
      minOdds: number,
      categoryIds: numbers,
      remoteCategoryIds: categoryPaths,
    })
    .nullish(),
  minOutcomesWithMinOddsStr: text,
  outcomeAllInEventTypes: numbers,
  outcomeOneInEventTypes: numbers,
  outcomeAllInCategoryIds: numbers,
  outcomeOneInCategoryIds: numbers,
  outcomeNoneInCategoryIds: numbers,
  outcomeAllInEventIds: numbers,
  outcomeOneInEventIds: numbers,
  outcomeNoneInEventIds: numbers,
  outcomeAllInGameTypes: numbers,
  outcomeOneInGameTypes: numbers,
  outcomeNoneInGameTypes: numbers,
  outcomeAllInOutcomeIds: numbers,
  outcomeOneInOutcomeIds: numbers,
  outcomeNoneInOutcomeIds: numbers,
  remoteOutcomeAllInCategoryIds: categoryPaths,
  remoteOutcomeOneInCategoryIds: categoryPaths,
  remoteOutcomeNoneInCategoryIds: categoryPaths,
  remoteOutcomeAllInEventIds: texts,
  remoteOutcomeOneInEventIds: texts,
  remoteOutcomeNoneInEventIds: texts,
  remoteOutcomeAllInGameTypes: texts,
  remoteOutcomeOneInGameTypes: texts,
  remoteOutcomeNoneInGameTypes: texts,
  remoteOutcomeAllInOutcomeIds: texts,
  remoteOutcomeOneInOutcomeIds: texts,
  remoteOutcomeNoneInOutcomeIds: texts,
});

/** A bonus or a free bet, as the account platform lists it and the balance socket pushes it. */
export const OfferItemBaseSchema = z.object({
  customerId: z.coerce.number(),
  offerPlayerInfo: z.object({
    imageUrl: text,
    rulesPageUrl: text,
    playerInfo: text,
    offerCode: text,
  }),
  offerName: text,
  offerType: text,
  offerStatus: text,
  nameKey: text,
  descriptionKey: text,
  identifier: text,
  offerId: number,
  offerQueueId: number,
  offerDefinitionId: number,
  offerIdForAssignQueue: number,
  turnoverBonusId: number,
  turnoverBalanceFreebetId: number,
  sourceId: number,
  offerValue: number,
  bonusValue: number,
  activationValue: number,
  initialBonusAmount: number,
  currentBonusAmount: number,
  totalToWager: number,
  leftToWager: number,
  wagerTimes: number,
  wageredPercent: number,
  activationTime: number,
  statusUpdatedOn: number,
  validTo: number,
  cashoutAllowed: flag,
  stakeSplittable: flag,
  isSeenByCustomer: flag,
  balanceValue: Money.nullish(),
  betSlipConditions: BetSlipConditions.nullish(),
  eventAdditionalData: z
    .object({
      activationSource: ActivationSource,
      value: number,
      ip: text,
      adminId: number,
      info: text,
    })
    .nullish(),
});
export type OfferItemBase = z.infer<typeof OfferItemBaseSchema>;
