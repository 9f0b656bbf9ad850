/*
 * Checks that a sign-out wipes what one customer left in the stores and in local storage. The
 * session is joined first, because the subscriptions made there do the wiping.
 */
import { useAuthStore } from '@/app/auth';
import { useLiveChatStore } from '@/app/liveChat';
import { useBetSlipStore } from '@/betslip/model';
import { recordedCalls } from '@/platform/recorder';
import { useBalanceStore, useWsOffersStore } from '@/session/balance';
import { joinSession } from './joinSession';

test('nothing of a customer is left for the next one', () => {
  jest.useFakeTimers();
  joinSession();
  // The token matters here: the customer's data is forgotten only when a token that was set goes
  // away.
  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  useBalanceStore.getState().setBalances({ TURNOVER_BONUS: { amount: 50 } });
  useWsOffersStore.getState().updateWsOffers({ bonus: [] });
  useLiveChatStore.getState().setLiveChatUser('jan@example.com', 'Jan');
  localStorage.setItem('cashout-accept-changes', 'true');
  useBetSlipStore.getState().changeSettings('betSlipAcceptedOdds', 'ALL');

  useAuthStore.getState().signOut();
  // The token is the last thing to go in a sign-out, so the pending timers have to run before the
  // stores are read.
  jest.runOnlyPendingTimers();

  expect(recordedCalls('webPages', 'forgetVisits')).toHaveLength(1);
  expect(useBalanceStore.getState().balances.TURNOVER_BONUS).toBe(0);
  expect(useWsOffersStore.getState().offers).toEqual({});
  expect(useLiveChatStore.getState().user).toBeUndefined();
  expect(localStorage.getItem('cashout-accept-changes')).not.toBe('true');
  expect(useBetSlipStore.getState().betSlipSettings.betSlipAcceptedOdds).toBe('NONE');
});
