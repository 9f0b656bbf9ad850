import { useEffect } from 'react';
import { getMoneyRequest, READING_MS, watchMoneyRequest } from '@/app/money';
import { useRest } from '@/kit/hooks';
import { createStore } from '@/kit/state';
import { askedBetOf } from '../calculation/freshness';
import { betSlipIsEmptySelector } from '../selections/selectors';
import { betSlipIsAllOddsAcceptedSelector } from '../slip/settings';
import type { BetSlipState } from '../slip/state';
import { useBetSlipStore } from '../slip/store';
import { betSlipWinOfStakeSelector } from '../totals/selectors';
import { totalStakeOf } from '../totals/totalStake';
import { WalletType } from '../vocabulary';
import { effectiveWallet } from '../wallet/selectors';
import { betSlipIsPlaceBetLockedSelector } from './placeLock';
import { nextTerms, readTerms, type Terms } from './seenTerms';
import { BET_REQUEST } from './sentBets';

let buttonCount = 0;

function termsNow(): Terms {
  const slip = useBetSlipStore.getState();
  const { outcome } = getMoneyRequest(BET_REQUEST);
  return {
    bet: askedBetOf(slip),
    rate: betSlipIsPlaceBetLockedSelector(slip) ? 0 : rateOf(slip),
    // With no button on screen there is no press to protect. What it says as it appears is read.
    acceptsFalls: buttonCount === 0 || betSlipIsAllOddsAcceptedSelector(slip),
    goneCount: slip.betSlipGone.length,
    wallet: effectiveWallet(slip),
    failure: outcome?.status === 'done' ? undefined : outcome,
  };
}

/** Without the win tax, which can begin with the customer's own higher stake. */
function rateOf(slip: BetSlipState) {
  const taxed = 1 - slip.betSlipTotal.potentialWinTax / 100;
  return (betSlipWinOfStakeSelector({})(slip) ?? 0) / taxed / totalStakeOf(slip, {});
}

/**
 * Real money pays for a new slip by default, which nobody has read yet. Any other wallet its customer
 * chose themselves, before a restart.
 */
function newTerms() {
  const now = termsNow();
  const wallet = now.wallet === WalletType.REAL_MONEY ? undefined : now.wallet;
  return readTerms({ ...now, wallet, failure: undefined });
}

const useSeenTermsStore = createStore(newTerms);
const { getState: getSeen, setState: setSeen } = useSeenTermsStore;

const follow = () => setSeen((seen) => nextTerms(seen, termsNow()));
follow();
useBetSlipStore.subscribe(follow);
watchMoneyRequest(BET_REQUEST, follow);
useBetSlipStore.subscribe(betSlipIsEmptySelector, (isEmpty) => {
  if (isEmpty) setSeen(newTerms());
});

/**
 * The customer has chosen this wallet, so they need not read that it pays. While another one still
 * does, that is what they have yet to read.
 */
export function markWalletRead(wallet: WalletType) {
  setSeen(({ read }) => ({ read: { ...read, wallet } }));
  follow();
}

const useLookupStore = createStore(() => ({ isRunning: false }));

/** While the free bet that the customer wants is looked up, nobody can read which wallet will pay. */
export async function keepUnreadDuring<Found>(lookup: Promise<Found>) {
  useLookupStore.setState({ isRunning: true });
  try {
    return await lookup;
  } finally {
    useLookupStore.setState({ isRunning: false });
  }
}

/** Something has become worse by itself: a press would still be meant for what stood there before. */
export const areTermsUnread = () => getSeen().news !== undefined;

/**
 * For the place button, which rests until its terms could be read. What becomes worse meanwhile begins
 * that anew.
 */
export function useUnreadTerms() {
  useEffect(() => {
    buttonCount++;
    return () => {
      buttonCount--;
    };
  }, []);
  const news = useSeenTermsStore((seen) => seen.news);
  const isNew = useSeenTermsStore(({ read }) => read.wallet === undefined);
  // A new slip can be placed at once. Which wallet pays is read meanwhile.
  const cause = news ?? (isNew ? 'new' : undefined);
  // Nobody can read which wallet pays before that is known, nor a fallen win behind a lock.
  const { isRunning: isLookingUp } = useLookupStore();
  const isLocked = useBetSlipStore(betSlipIsPlaceBetLockedSelector);
  const isWinHidden = useSeenTermsStore(({ read, now }) => now.rate < read.rate) && isLocked;
  const isReadable = !isLookingUp && !isWinHidden;
  const hearing = useRest(isReadable ? cause : undefined, READING_MS, () =>
    setSeen(({ now }) => readTerms(now)),
  );
  return { isUnread: news !== undefined, hearing };
}
