import { useEffect } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import {
  BACK_TO_MONEY,
  betSlipGetFreebet,
  betSlipIsMoneyOnlySelector,
  CHOOSE_BONUS,
  effectiveWallet,
  InfoCodes,
  isBonusDue,
  isWalletSpent,
  keepUnreadDuring,
  markWalletRead,
  pressBonus,
  pressFreebet,
  useActiveFreebets,
  useAwaitedFunds,
  useBetSlipStore,
  useFreebetRetry,
  WALLET_MODE_MESSAGE_CODES,
  type WalletChange,
  WalletType,
} from '@/betslip/model';
import { useLatest } from '@/kit/hooks';
import { balanceCheckBalanceSelector, useBalanceStoreWithEq } from '@/session/balance';
import { useBetSlipMessages } from '../messages/BetSlipMessagesProvider';

const NOT_FOR_VISITORS = { withdraw: [InfoCodes.BONUS_DEPOSIT, InfoCodes.BONUS_BALANCE_TOO_HIGH] };
const NOT_WITH_MONEY_ONLY = { withdraw: WALLET_MODE_MESSAGE_CODES };
const ONLY_WITH_BONUS = { withdraw: [InfoCodes.BONUS, InfoCodes.BONUS_DEPOSIT] };
const ONLY_WITH_MONEY = { withdraw: [InfoCodes.OWN_MONEY] };

/** Carries out the model's wallet rules while the footer is shown. */
export function useWalletChoice() {
  const { addMessage, removeMessages } = useBetSlipMessages();
  const { data, isSuccess, isFetching, refetch } = useActiveFreebets();
  const isSignedIn = useAuthStore(isSignedInSelector);
  const funds = useBalanceStoreWithEq(balanceCheckBalanceSelector);
  const wallet = useBetSlipStore(effectiveWallet);
  const knownFunds = useAwaitedFunds() === 'balance' ? undefined : funds;
  const knownFreebet = isSuccess && !isFetching ? data : undefined;
  const isMoneyOnly = useBetSlipStore(betSlipIsMoneyOnlySelector);

  function apply(change: WalletChange) {
    if (change.wallet)
      useBetSlipStore.getState().changeSettings('betSlipWalletMode', change.wallet);
    if (change.withdraw) removeMessages(change.withdraw);
    if (change.say) addMessage({ errorCode: change.say });
  }

  function applyChosen(change: WalletChange) {
    apply(change);
    if (change.wallet) markWalletRead(change.wallet);
  }

  async function press({ afterLookup, ...change }: WalletChange) {
    applyChosen(change);
    // What paid before pays all the same, which they have yet to read.
    if (change.say === InfoCodes.BONUS_BALANCE_TOO_HIGH) markWalletRead(WalletType.BONUS);
    if (!afterLookup) return;
    if (afterLookup.found.wallet) markWalletRead(afterLookup.found.wallet);
    // A failure says nothing about the free bet. The query tells of it.
    if (betSlipGetFreebet() === null && (await keepUnreadDuring(refetch())).isError) return;
    applyChosen(betSlipGetFreebet() === null ? afterLookup.missing : afterLookup.found);
  }

  useFreebetRetry();
  useChangeWhen(!isSignedIn, NOT_FOR_VISITORS, apply);
  useChangeWhen(isMoneyOnly, NOT_WITH_MONEY_ONLY, apply);
  useChangeWhen(wallet !== WalletType.BONUS, ONLY_WITH_BONUS, apply);
  useChangeWhen(wallet !== WalletType.REAL_MONEY, ONLY_WITH_MONEY, apply);
  useChangeWhen(isWalletSpent(wallet, knownFunds, knownFreebet), BACK_TO_MONEY, apply);
  useChangeWhen(isBonusDue(wallet, isMoneyOnly, funds), CHOOSE_BONUS, apply);

  return {
    wallet,
    offersBonus: funds.isBonusBalance && !isMoneyOnly,
    offersFreebet: funds.isFreebetBalance && !isMoneyOnly,
    /** A chosen free bet can be turned off all the same: its list may be long in coming. */
    isLookingUp: isFetching && wallet !== WalletType.FREE_BET,
    onBonusPress: () => void press(pressBonus(wallet, funds)),
    onFreebetPress: () => void press(pressFreebet(wallet, funds)),
  };
}

/** Applies the change each time that the condition comes to hold. */
function useChangeWhen(holds: boolean, change: WalletChange, apply: (it: WalletChange) => void) {
  const latest = useLatest(apply);
  useEffect(() => {
    if (holds) latest.current(change);
  }, [holds, change, latest]);
}
