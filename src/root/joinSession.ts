import { checkSession, connectAccountClient } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { watchUnauthorized } from '@/app/gateway';
import { useLiveChatStore } from '@/app/liveChat';
import { useBetSlipStore } from '@/betslip/model';
import { clearModals } from '@/kit/modals';
import { forgetCashoutAcceptChanges } from '@/my-bets';
import { forgetVisits } from '@/platform/webPages';
import { endSession } from '@/session';
import { resetSessionData } from '@/session/balance';
import { BETSLIP_ACCEPT_ODDS_CHANGES } from '@/vocabulary';

/** The support chat and the tutorials belong to the device, every other modal to the customer. */
const outlivesSession = (modalKey: string) =>
  modalKey === 'liveChat' || modalKey.startsWith('tutorial-modal-');

/** Connects the session to all that depends on it. The auth store itself imports none of that. */
export function joinSession() {
  connectAccountClient({
    getToken: () => useAuthStore.getState().token,
    onSessionEnded: () => endSession(),
  });
  watchUnauthorized(() => void checkSession());

  useAuthStore.subscribe(isSignedInSelector, (isSignedIn) => {
    if (!isSignedIn) clearModals(outlivesSession);
  });

  // Waits until the token goes, which is last: until then the balance socket can still bring
  // something of the old session.
  useAuthStore.subscribe(
    (session) => session.token,
    (_token, endedToken) => {
      if (endedToken) forgetCustomer();
    },
  );
}

/** Whatever is kept of a customer outside the query cache, whose keys end with the token. */
function forgetCustomer() {
  resetSessionData();
  forgetVisits();
  useLiveChatStore.getState().forgetLiveChatUser();
  void forgetCashoutAcceptChanges();
  // The next customer's bet must not go through at worse odds because this one agreed to them.
  useBetSlipStore
    .getState()
    .changeSettings('betSlipAcceptedOdds', BETSLIP_ACCEPT_ODDS_CHANGES.NONE);
}
