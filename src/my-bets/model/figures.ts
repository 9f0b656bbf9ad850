import type { MyBetSlip } from './schemas';
import { isOpenBet } from './status';
import { BetStatus, CashoutStatus } from './vocabulary';

/** Null for what is missing, blank or no finite number: such a figure is not shown, nor sent. */
export function parseFigure(value: string | number | null | undefined): number | null {
  if (value === null || value === undefined || String(value).trim() === '') return null;
  return Number.isFinite(Number(value)) ? Number(value) : null;
}

export const getTotalStake = ({ bet }: MyBetSlip) => parseFigure(bet.total?.totalStake);

export const getTotalOdds = ({ bet }: MyBetSlip) => parseFigure(bet.maxCombinationPrice);

/** What was paid for a cash-out or by hand; else the maximum return, also once won or void. */
export function getWinAmount({ settlement, manualSettlement, bet }: MyBetSlip) {
  switch (settlement?.status) {
    case BetStatus.Totally_Cashed_Out:
      return parseFigure(bet.cashout?.cashout?.cashoutAmount?.returnAmountAfterTax);
    case BetStatus.ManualSettled:
      return parseFigure(manualSettlement?.settlementAmount);
    default:
      return parseFigure(bet.total?.maxPotentialReturnAfterTax);
  }
}

export const getPaidCashout = (slip: MyBetSlip) =>
  slip.settlement?.status === BetStatus.Totally_Cashed_Out ? getWinAmount(slip) : null;

/** An update that settles a bet need not withdraw its last offer: only an open bet has one. */
export function getCashoutOfferAmount(slip: MyBetSlip) {
  const { cashoutStatus, offer } = slip.bet.cashoutOffer ?? {};
  if (cashoutStatus !== CashoutStatus.Offer || !isOpenBet(slip)) return null;
  return parseFigure(offer?.cashoutAmount?.returnAmountAfterTax);
}

/** For a bet of which nothing new is heard: an old offer must not look like the present one. */
export function withoutOffer(slip: MyBetSlip): MyBetSlip {
  if (slip.bet.cashoutOffer?.cashoutStatus !== CashoutStatus.Offer) return slip;
  return { ...slip, bet: { ...slip.bet, cashoutOffer: { cashoutStatus: CashoutStatus.NoOffer } } };
}
