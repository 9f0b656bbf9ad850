import { getCashoutOfferAmount, getWinAmount, parseFigure } from '../model/figures';
import type { MyBetSlip } from '../model/schemas';
import { isOpenBet, isSystemBet } from '../model/status';
import { AUTO_CASHOUT_CONFIG_STATUS, CashoutStatus } from '../model/vocabulary';

export const hasCashoutSection = (slip: MyBetSlip) => isOpenBet(slip) && !isSystemBet(slip);

/** Not for free bets and bonus bets, which cannot be cashed out at all. */
export const mayHaveTarget = ({ bet }: MyBetSlip) =>
  bet.cashoutOffer?.cashoutStatus !== CashoutStatus.NotPossible;

/** The request that accepts the bet's present offer; nothing when there is none. */
export function getCashoutBody(slip: MyBetSlip, acceptedCashOutChanges: boolean) {
  const { id: betId, cashoutOffer } = slip.bet;
  const amount = getCashoutOfferAmount(slip);
  if (!betId || amount === null) return undefined;
  return {
    cashoutAmount: amount.toFixed(2),
    cashoutStake: cashoutOffer?.offer?.cashoutStake,
    remainingStake: cashoutOffer?.offer?.remainingStake,
    walletType: slip.walletType,
    acceptedCashOutChanges,
    betUid: { betId, entityId: slip.entityId },
  };
}
export type CashoutBody = NonNullable<ReturnType<typeof getCashoutBody>>;

/** Why there was no cash-out, as far as the bet shows it now. */
export function explainRefusal(slip: MyBetSlip | undefined, askedAmount?: string) {
  if (slip && !isOpenBet(slip)) return 'ended';
  if (!slip || askedAmount === undefined) return 'other';
  const offer = getCashoutOfferAmount(slip);
  if (offer === null) return 'unavailable';
  return offer === Number(askedAmount) ? 'other' : 'changed';
}

export const getTarget = ({ bet }: MyBetSlip) =>
  parseFigure(bet.autoCashoutConfigured?.config?.targetAmount) || null;

export const isTargetConfigured = ({ bet }: MyBetSlip) =>
  bet.autoCashoutConfigured?.autoCashoutConfigStatus === AUTO_CASHOUT_CONFIG_STATUS.CONFIGURED;

export type TargetVerdict = 'nothing-to-send' | 'above-win' | 'reached' | 'first' | 'change';

/** What an amount typed as the target of the automatic cash-out leads to. */
export function judgeTarget(slip: MyBetSlip, amount: number): TargetVerdict {
  const target = getTarget(slip);
  if (!isOpenBet(slip)) return 'nothing-to-send';
  if (amount > (getWinAmount(slip) ?? Infinity)) return 'above-win';
  if (!amount || amount === target) return 'nothing-to-send';
  if (amount <= (getCashoutOfferAmount(slip) ?? 0)) return 'reached';
  return target === null ? 'first' : 'change';
}
