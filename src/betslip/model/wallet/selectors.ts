import type { BetSlipState } from '../slip/state';
import { betSlipIsMultiwinTabSelectedSelector, betSlipIsSystemSelector } from '../slip/tabs';
import { WalletType } from '../vocabulary';

/** The wallet that pays. A multiwin bet takes real money whatever the setting says. */
export const effectiveWallet = (state: BetSlipState) =>
  betSlipIsMultiwinTabSelectedSelector(state)
    ? WalletType.REAL_MONEY
    : state.betSlipSettings.betSlipWalletMode;

function betSlipWalletModeSelector(state: BetSlipState) {
  const walletMode = effectiveWallet(state);
  return {
    walletMode,
    isFreeBet: walletMode === WalletType.FREE_BET,
    isRealMoney: walletMode === WalletType.REAL_MONEY,
    isBonus: walletMode === WalletType.BONUS,
  };
}

export const betSlipIsFreeBetSelector = (state: BetSlipState) =>
  effectiveWallet(state) === WalletType.FREE_BET;

export const betSlipIsSystemCombinedWithFreeBetSelector = (state: BetSlipState) =>
  betSlipIsSystemSelector(state) && betSlipIsFreeBetSelector(state);

/** What the bet will take, and from where. */
export function betSlipLowBalanceSelector(state: BetSlipState) {
  const { isBonus, isFreeBet } = betSlipWalletModeSelector(state);
  const isMultiwin = betSlipIsMultiwinTabSelectedSelector(state);
  const total = isMultiwin ? state.betSlipMultiwinTotal : state.betSlipTotal;
  return { isBonus, isFreeBet, isMultiwin, totalStake: total?.totalStake ?? 0 };
}
