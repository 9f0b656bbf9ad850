/*
 * Builds a fresh slip from a repeated or copied bet, keeping just what clearing spares. Selections
 * go in first, because the automatic tab is read from them, and the system's combinations are
 * worked out last, from the finished slip.
 */
import { AnyBetType, BetType, formatStakeNumber } from '@/vocabulary';
import { betSlipAddSelections } from '../selections/slots';
import { betSlipUpdateCombinations } from '../system/combinations';
import { betSlipClear } from './finishChange';
import type { BetSlipState, LinkedSelection } from './state';
import { betSlipUpdateSubId } from './subId';
import { automaticBetType } from './tabs';

export interface BetToRestore {
  /** Any text, since a coupon from the chat comes unchecked. */
  betSlipType: string;
  refIds: readonly string[];
  linkedSelections?: Record<string, LinkedSelection>;
  totalStake?: number | string;
}

/** Replaces the slip by a bet that is repeated or copied. */
export function restoreBetToBetSlip(state: BetSlipState, bet: BetToRestore, subId: string) {
  // An unknown type gives undefined instead of throwing, and the tab then follows the selections.
  const type = AnyBetType.safeParse(bet.betSlipType).data;
  const isBuilder = type === BetType.BUILDER;
  const filled = betSlipAddSelections(betSlipClear(state), bet.refIds, isBuilder);
  // A builder's tab also follows from the selections: two events make it an accumulator-builder.
  const restored = {
    ...filled,
    betSlipActiveTab: type && !isBuilder ? type : automaticBetType(filled),
    betSlipStake: formatStakeNumber(bet.totalStake ?? filled.betSlipStake),
    betSlipLinkedSelections: bet.linkedSelections ?? {},
  };
  return betSlipUpdateCombinations(betSlipUpdateSubId(restored, subId));
}
