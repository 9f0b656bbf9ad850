/*
 * Turns a bet slip into what its card shows around the win amount: chip colours, translation keys
 * for the labels, the lowest win, the split of the bonus and the boosters. Each function takes the
 * whole slip, so it can serve as a selector for `useBet`, as `hasBonus` does in the summary
 * badges. Colours and win label both start from `getEffectiveStatus`, which keeps them in step
 * with each other.
 */
import { ACTIVE_BOOSTER_TYPE, WalletType } from '@/betslip/model';
import { parseFigure } from '../../model/figures';
import type { MyBetSlip } from '../../model/schemas';
import { getEffectiveStatus, isSystemBet } from '../../model/status';
import { BetStatus } from '../../model/vocabulary';

const OPEN = { main: '#32D6E0', second: '#24929926' };
const PAID = { main: '#30CB49', second: '#30CB4926' };
const LOST = { main: '#FF6363', second: '#8B171726' };
const RETURNED = { main: '#FA7311', second: '#B1591926' };
const UNKNOWN = { main: '#93B1C5', second: '#011420' };

/**
 * The `Record` over `BetStatus` stops the build when a status has no colours.
 */
const STATUS_COLORS: Record<BetStatus, typeof OPEN> = {
  OPEN,
  WIN: PAID,
  TOTALLY_CASHED_OUT: PAID,
  LOSE: LOST,
  VOID: RETURNED,
  CANCEL: RETURNED,
  MANUAL_SETTLED: UNKNOWN,
};

/** `main` for the chip's border and text, `second` for its fill. */
export function getStatusColors(slip: MyBetSlip) {
  // A slip without a status gets the same colours as a manually settled one.
  const status = getEffectiveStatus(slip);
  return status ? STATUS_COLORS[status] : UNKNOWN;
}

export function getWalletLabel({ walletType }: MyBetSlip) {
  // A missing wallet type counts as real money, which carries no label; whatever else is not a
  // free bet is labelled a bonus.
  if (!walletType || walletType === WalletType.REAL_MONEY) return undefined;
  return walletType === WalletType.FREE_BET ? 'sb_myBets:freebet' : 'sb_myBets:bonus';
}

/** What stands above the win amount. A lost bet shows neither. */
export function getWinLabel(slip: MyBetSlip) {
  switch (getEffectiveStatus(slip)) {
    case BetStatus.Lose:
      return undefined;
    case BetStatus.Win:
      return 'sb_myBets:win';
    case BetStatus.Totally_Cashed_Out:
      return 'sb_myBets:cashedOut';
    case BetStatus.Void:
      return 'sb_myBets:return';
    case BetStatus.Open:
    // A cancelled bet keeps the label of an open one, so its amount still reads as a potential
    // win.
    case BetStatus.Cancel:
      return isSystemBet(slip) ? 'sb_myBets:maxPotReturn' : 'sb_myBets:potWin';
    default:
      return 'sb_myBets:potWin';
  }
}

export const getMinWinAmount = ({ bet }: MyBetSlip) =>
  parseFigure(bet.total?.minPotentialReturnAfterTax);

/**
 * A percentage of 0 counts as no bonus, just like a missing one.
 */
export const hasBonus = ({ bet }: MyBetSlip) => Boolean(parseFigure(bet.total?.bonusPercentage));

/** The two parts of the maximum return, whatever was paid in the end. */
export function getBonusBreakdown({ bet }: MyBetSlip) {
  const total = parseFigure(bet.total?.maxPotentialReturnAfterTax);
  // Both figures are needed for the split: 110 with a bonus of 10 leaves 100, while a null on
  // either side makes `withoutBonus` null instead of a wrong sum.
  const bonus = parseFigure(bet.total?.maxPotentialBonusAfterTax);
  return { bonus, withoutBonus: total === null || bonus === null ? null : total - bonus };
}

export function getBoosters({ bonusDetails }: MyBetSlip) {
  const types = bonusDetails?.activeBoosterType ?? [];
  return {
    isTaxFree: types.includes(ACTIVE_BOOSTER_TYPE.TAX_FREE),
    isBoosted: types.includes(ACTIVE_BOOSTER_TYPE.BOOSTER),
  };
}
