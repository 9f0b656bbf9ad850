import type { MyBetSlip } from './schemas';
import { BetStatus, BetType } from './vocabulary';

/**
 * The status that the customer is shown. For a bet that was settled by hand it is the outcome that
 * was decided then.
 */
export function getEffectiveStatus({ settlement, manualSettlement }: MyBetSlip) {
  const status = settlement?.status ?? undefined;
  return status === BetStatus.ManualSettled ? (manualSettlement?.status ?? status) : status;
}

export const isOpenBet = (slip: MyBetSlip) => getEffectiveStatus(slip) === BetStatus.Open;

export const isSystemBet = (slip: MyBetSlip) => slip.bet.betType === BetType.System;

export const isFantasyBet = (slip: MyBetSlip) => slip.events.some(({ fantasy }) => fantasy);

export function getLegStatus(slip: MyBetSlip, refId: string): BetStatus | undefined {
  const isWonByHand =
    slip.settlement?.status === BetStatus.ManualSettled &&
    slip.manualSettlement?.status === BetStatus.Win;
  if (isWonByHand) return BetStatus.Win;
  const states = slip.bet.settlement?.selectionState;
  return states?.find((state) => state.refId === refId)?.status ?? undefined;
}
