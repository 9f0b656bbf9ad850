/*
 * Decides what of the slip is written to storage, what is read back, and which changes cause a
 * write. The schema is the one list of saved fields, so a field missing from it, such as the
 * multiwin figures, starts from its initial value after a restart. The trigger blanks the
 * selections and the total, but adds the priced bet, so that the first figures for a changed bet
 * are saved, and the placed ids, which alter what gets written.
 */
import { z } from 'zod';
import { BETSLIP_ACCEPT_ODDS_CHANGES, BetType } from '@/vocabulary';
import { BetSlipBoosterBase } from '../bonuses/schemas';
import { BetSlipError } from '../messages/schemas';
import { BetSlipSelection, PricedSelection } from '../selections/schemas';
import { BetSlipTotalWSBase } from '../totals/schemas';
import { WalletType } from '../vocabulary';
import { clearPlacedBet } from './clearPlacedBet';
import type { BetSlipState } from './state';

/**
 * Counts by "k/m" key.
 */
const Combinations = z.record(z.string(), z.number());

const Booster = BetSlipBoosterBase.extend({
  bonusNeeded: z.number(),
  bonusNeedOneMore: z.boolean(),
});

/** What survives a restart. Reading it turns the events' dates from texts back into dates. */
export const SavedSlip = z
  .object({
    betSlipSelections: z.record(z.string(), z.record(z.string(), BetSlipSelection.nullable())),
    betSlipLinkedSelections: z.record(
      z.string(),
      z.object({
        refId: z.string(),
        price: z.number().optional(),
        isMarginZeroActive: z.boolean(),
      }),
    ),
    betSlipBuilders: z.array(z.string()),
    betSlipSystem: z.object({ combinations: Combinations, selectedCombinations: Combinations }),
    betSlipActiveTab: z.enum(BetType),
    betSlipSubId: z.string(),
    betSlipStake: z.string(),
    betSlipMultiwinTicketsCount: z.string(),
    betSlipSettings: z.object({
      betSlipAcceptedOdds: z.enum(BETSLIP_ACCEPT_ODDS_CHANGES),
      betSlipWalletMode: z.enum(WalletType),
    }),
    betSlipCategoryConflict: z
      .object({ pendingRefId: z.string(), isFantasyConflict: z.literal(true) })
      .nullable(),
    betSlipTotal: BetSlipTotalWSBase.extend({
      potentialWinTax: z.number(),
      maxPotentialReturn: z.string(),
      maxPotentialReturnTax: z.string(),
      hasPotentialReturnTax: z.boolean(),
      maxPotentialBonusAfterTax: z.number(),
    }),
    betSlipBonusDetails: Booster,
    betSlipBonuses: z
      .object({ booster: Booster.nullable(), taxFree: Booster.nullable() })
      .nullable(),
    betSlipErrors: z.array(BetSlipError),
    // An earlier app saved names.
    betSlipGone: z.array(PricedSelection.nullable()).catch([]),
  })
  .partial();

/**
 * Taken from the schema, so a field added there is saved and watched without a change here.
 */
const SAVED_FIELDS = SavedSlip.keyof().options;

const savedFieldsOf = (state: BetSlipState) =>
  Object.fromEntries(SAVED_FIELDS.map((field) => [field, state[field]]));

/**
 * A placed bet must not return after a restart. With A placed and B picked since, B alone is
 * saved, with the stake back at its initial 10.00. The current sub id is passed on, since saving
 * is no change by the customer.
 */
export const fieldsToSave = (state: BetSlipState) =>
  savedFieldsOf(
    state.betSlipPlaced.length > 0
      ? clearPlacedBet(state, state.betSlipPlaced, state.betSlipSubId)
      : state,
  );

/**
 * A change of these triggers a save; a new price does not. Writing a long slip costs more than
 * taking in a price, and after a restart the server prices it anew.
 */
export const changesToSave = (state: BetSlipState) => ({
  ...savedFieldsOf(state),
  betSlipSelections: null,
  betSlipTotal: null,
  betSlipPricedBet: state.betSlipPricedBet,
  betSlipPlaced: state.betSlipPlaced,
});
