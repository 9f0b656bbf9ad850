import { BET_TYPES } from '@/betslip/model';
import { BetType } from '@/vocabulary';
import type { MyBetSlip } from './schemas';
import { BetStatus } from './vocabulary';

/**
 * The status that the customer is shown. For a bet that was settled by hand it is the outcome that
 * was decided then.
 */
export function getEffectiveStatus({ settlement, manualSettlement }: MyBetSlip) {
  const status = settlement?.status ?? undefined;
  return status === BetStatus.ManualSettled ? (manualSettlement?.status ?? status) : status;
}

export const isOpenBet = (slip: MyBetSlip) => getEffectiveStatus(slip) === BetStatus.Open;

export const isSystemBet = ({ bet }: MyBetSlip) =>
  Boolean(bet.betType && BET_TYPES[bet.betType].stakePer === 'combination');

/** What the chat calls this kind of bet, if it can show it. */
export const getChatType = ({ bet }: MyBetSlip) =>
  bet.betType ? BET_TYPES[bet.betType].chatType : undefined;

/**
 * "grouped": a bet builder among them is one leg that holds its picks. "one-by-one": the older bet
 * builder, which lists all its picks, and has no price for an event.
 */
const LEGS: Record<BetType, 'plain' | 'grouped' | 'one-by-one'> = {
  [BetType.SINGLE]: 'plain',
  [BetType.COMBO]: 'plain',
  [BetType.BUILDER]: 'one-by-one',
  [BetType.ACCUMULATOR_BUILDER]: 'grouped',
  [BetType.MULTIWIN]: 'plain',
  [BetType.SYSTEM]: 'plain',
};

export const getLegsForm = ({ bet }: MyBetSlip) => (bet.betType ? LEGS[bet.betType] : 'plain');

export const isFantasyBet = (slip: MyBetSlip) => slip.events.some(({ fantasy }) => fantasy);

export function getLegStatus(slip: MyBetSlip, refId: string): BetStatus | undefined {
  const isWonByHand =
    slip.settlement?.status === BetStatus.ManualSettled &&
    slip.manualSettlement?.status === BetStatus.Win;
  if (isWonByHand) return BetStatus.Win;
  const states = slip.bet.settlement?.selectionState;
  return states?.find((state) => state.refId === refId)?.status ?? undefined;
}
