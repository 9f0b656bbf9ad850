import type { Typed } from '../placing/typed';
import type { BetSlipState } from '../slip/state';
import { betSlipRulesSelector } from '../slip/tabs';
import { totalStakeOf } from '../totals/totalStake';
import { WalletType } from '../vocabulary';

/** Some kinds of bet take real money whatever the setting says. */
export const betSlipIsMoneyOnlySelector = (state: BetSlipState) =>
  betSlipRulesSelector(state).wallets === 'money';

/** The wallet that pays. */
export const effectiveWallet = (state: BetSlipState) =>
  betSlipIsMoneyOnlySelector(state)
    ? WalletType.REAL_MONEY
    : state.betSlipSettings.betSlipWalletMode;

function betSlipWalletModeSelector(state: BetSlipState) {
  const walletMode = effectiveWallet(state);
  return {
    walletMode,
    isFreeBet: betSlipIsFreeBetSelector(state),
    isRealMoney: walletMode === WalletType.REAL_MONEY,
    isBonus: betSlipIsBonusSelector(state),
  };
}

export const betSlipIsFreeBetSelector = (state: BetSlipState) =>
  effectiveWallet(state) === WalletType.FREE_BET;

/** @public */
export const betSlipIsBonusSelector = (state: BetSlipState) =>
  effectiveWallet(state) === WalletType.BONUS;

export const betSlipIsSystemCombinedWithFreeBetSelector = (state: BetSlipState) =>
  betSlipRulesSelector(state).wallets === 'no-free-bet' && betSlipIsFreeBetSelector(state);

/** What a press would take now, and from where. Nothing until the server has looked at the slip. */
export function betSlipLowBalanceSelector(state: BetSlipState, typed: Typed = {}) {
  const { isBonus, isFreeBet } = betSlipWalletModeSelector(state);
  const isMoneyOnly = betSlipIsMoneyOnlySelector(state);
  const totalStake = state.betSlipPricedSubId === null ? 0 : totalStakeOf(state, typed);
  return { isBonus, isFreeBet, isMoneyOnly, totalStake };
}
