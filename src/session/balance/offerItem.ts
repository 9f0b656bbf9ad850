import { z } from 'zod';

const number = z.number().nullish();
const text = z.string().nullish();
const flag = z.boolean().nullish();
const numbers = z.array(z.number()).nullish();
const categoryPaths = z.array(z.object({ categoryLvl1: text })).nullish();

/** What a bet must be like to count for the offer. */
const BetSlipConditions = z.object({
  slipBetTypes: numbers,
  slipMinStake: number,
  combinationMinOdds: number,
  combinationMinNumberOfOutcomes: number,
  outcomeMinOdds: number,
  betBuilderRequired: flag,
  minOutcomesWithMinOdds: z.object({ minNumberOfOutcomes: number, minOdds: number }).nullish(),
  outcomeAllInEventTypes: numbers,
  outcomeOneInEventTypes: numbers,
  remoteOutcomeAllInCategoryIds: categoryPaths,
  remoteOutcomeOneInCategoryIds: categoryPaths,
});

/** A bonus or a free bet, as the account platform lists it and the balance socket pushes it. */
export const OfferItemBaseSchema = z.object({
  offerPlayerInfo: z.object({ rulesPageUrl: text }).nullish(),
  offerName: text,
  offerType: text,
  offerStatus: text,
  offerId: number,
  offerQueueId: number,
  turnoverBonusId: number,
  turnoverBalanceFreebetId: number,
  offerValue: number,
  bonusValue: number,
  totalToWager: number,
  leftToWager: number,
  activationTime: number,
  validTo: number,
  isSeenByCustomer: flag,
  betSlipConditions: BetSlipConditions.nullish(),
  eventAdditionalData: z.object({ info: text }).nullish(),
});
export type OfferItemBase = z.infer<typeof OfferItemBaseSchema>;
