import { z } from 'zod';
import { isSignedOutSelector, useAuthStore } from '@/app/auth';
import { getLanguage, translate } from '@/app/i18n';
import {
  endMoneyRequest,
  forgetMoneyRequest,
  getMoneyRequest,
  isNews,
  moveMoney,
  type MoneyRequest,
  type Outcome,
  resumeMoneyRequests,
  takeBackMoneyMessage,
  tellMoneySuccess,
  tellMoneyTrouble,
  watchMoneyRequest,
} from '@/app/money';
import { betSlipRefIdsSelector } from '../selections/selectors';
import { useBetSlipStore } from '../slip/store';
import { betSlipSubscriptionIdSelector } from '../slip/subId';
import { betSlipGetFreebet } from '../wallet/activeFreebet';
import { betSlipPrepareForPlaceSelector } from './placeBody';
import { sendBet } from './sendBet';
import { BET_REQUEST } from './sentBets';
import { takeOver, type Typed } from './typed';
import { areTermsUnread } from './unreadTerms';

/** What is remembered of a bet while nobody knows whether it has been placed. */
const Memo = z.object({
  refIds: z.array(z.string()),
  /** It has been placed, but its customer may not have read that. */
  isPlaced: z.boolean().default(false),
});

const REFUSALS = {
  'signed-out': 'sb_betSlipMessages:betslip.signed-out',
  'too-many': 'sb_betSlipMessages:betslip.too-many',
  other: 'sb_betSlip:away.refused',
};

/** Picked again, the selections are a new bet. */
const withoutPicks = (isPlaced: boolean): z.input<typeof Memo> => ({ refIds: [], isPlaced });

let openViews = 0;

/** The app's whole view has gone, as with its activity. What it took along was not closed by anybody. */
let hasAppViewGone = false;

/** Sends the bet that the slip holds. False when there is none that could be sent. */
export function place(typed: Typed): boolean {
  const { status } = getMoneyRequest(BET_REQUEST);
  if (status === 'running' || status === 'done') return true;
  // The button may not have shown them yet.
  if (areTermsUnread()) return true;
  const isReadable = takeOver(typed);
  const slip = useBetSlipStore.getState();
  const customer = { locale: getLanguage(), freebetId: betSlipGetFreebet() };
  const body = isReadable && betSlipPrepareForPlaceSelector(slip, customer);
  if (!body) {
    putAwayVerdict();
    return false;
  }

  const memo: z.input<typeof Memo> = { refIds: betSlipRefIdsSelector(slip) };
  void moveMoney(BET_REQUEST, {
    memo,
    async send(remember) {
      const outcome = await sendBet(body, slip);
      if (outcome.status === 'done') remember({ ...memo, isPlaced: true });
      return outcome;
    },
    onOutcome: tell,
  });
  return true;
}

/**
 * Forgets a bet that was placed or refused. One whose outcome is unknown is kept until the next
 * try.
 */
export function putAwayVerdict() {
  const { status } = getMoneyRequest(BET_REQUEST);
  if (status === 'done' || status === 'refused') forgetMoneyRequest(BET_REQUEST);
}

/**
 * Called while a view of the slip is open, which shows the outcome itself. The function that it
 * returns is for its end: it raises a toast only for an outcome that came too late to be read. Whoever
 * closes the success screen finds the slip as it was. If it was not closed, they would find a bet that
 * they have placed, ready to be placed again.
 */
export function enterView() {
  if (isForeign()) forgetMoneyRequest(BET_REQUEST);
  if (getMoneyRequest(BET_REQUEST).status !== 'idle') takeBackMoneyMessage(BET_REQUEST);
  openViews++;
  return () => {
    openViews--;
    const request = getMoneyRequest(BET_REQUEST);
    const isUnread = isNews(request) && isInSlip();
    if (hasAppViewGone) takeOutPlacedBet();
    if (request.outcome && isUnread) tellOutside(request.outcome);
    else putAwayVerdict();
    forgetForeignBet();
  };
}

/** The slip is free again, or still warns of a doubt. The outcome stays news. */
function tellOutside(outcome: Outcome) {
  if (outcome.status === 'unknown') return tell(outcome);
  const memo = withoutPicks(outcome.status === 'done');
  endMoneyRequest(BET_REQUEST, outcome, { memo, tell: () => tell(outcome) });
}

/**
 * By toast, when no view of the slip is open: the customer may never open this slip again, and must
 * know what they paid.
 */
function tell(outcome: Outcome) {
  if (openViews > 0) return;
  if (outcome.status === 'done')
    tellMoneySuccess(BET_REQUEST, translate('sb_betSlip:placed.title'));
  if (outcome.status === 'refused')
    tellMoneyTrouble(BET_REQUEST, 'error', translate(REFUSALS[outcome.reason]));
  if (outcome.status === 'unknown')
    tellMoneyTrouble(BET_REQUEST, 'warning', translate('sb_betSlip:away.unknown'));
}

/**
 * For the app's whole view, as it mounts. Tells of a bet whose outcome its customer has not heard,
 * unless the slip still holds it and nobody knows more: then the slip says so itself. Returns the
 * function for the view's end.
 */
export function resumeBet() {
  hasAppViewGone = false;
  const stop = resumeMoneyRequests((key, memo) => {
    if (key !== BET_REQUEST) return false;
    const { refIds = [], isPlaced = false } = Memo.safeParse(memo).data ?? {};
    if (isInSlip()) {
      if (!isPlaced) return false;
      // The answer came after the sign-out, when the slip was nobody's.
      useBetSlipStore.getState().clearPlacedBet(refIds);
    }
    const outcome: Outcome = isPlaced
      ? { status: 'done', answer: undefined }
      : { status: 'unknown' };
    endMoneyRequest(key, outcome, { memo: withoutPicks(isPlaced), tell: () => tell(outcome) });
    return true;
  });
  return () => {
    hasAppViewGone = true;
    stop();
  };
}

/** No view shows the bet, and none of its selections are in the slip: picked again, they are a new one. */
const isForeign = () =>
  openViews === 0 && getMoneyRequest(BET_REQUEST).memo !== undefined && !isInSlip();

function forgetForeignBet() {
  if (isForeign() && !isNews(getMoneyRequest(BET_REQUEST))) forgetMoneyRequest(BET_REQUEST);
}
useBetSlipStore.subscribe(forgetForeignBet);
watchMoneyRequest(BET_REQUEST, ({ isRead }) => {
  // What comes back with its customer is for `resumeBet`.
  if (isRead) forgetForeignBet();
});

/** The slip has changed, so a refusal that the customer has read no longer applies to it. */
function forgetMendedRefusal() {
  const request = getMoneyRequest(BET_REQUEST);
  if (request.status === 'refused' && !isNews(request)) putAwayVerdict();
}
useBetSlipStore.subscribe(betSlipSubscriptionIdSelector, forgetMendedRefusal);

function isInSlip() {
  const refIds = new Set(betSlipRefIdsSelector(useBetSlipStore.getState()));
  return refIdsOf(getMoneyRequest(BET_REQUEST)).some((refId) => refIds.has(refId));
}

const refIdsOf = ({ memo }: MoneyRequest) => Memo.safeParse(memo).data?.refIds ?? [];

// The success screen may end with the app or the session: then the slip comes back without the bet.
watchMoneyRequest(BET_REQUEST, (request) =>
  useBetSlipStore.getState().notePlacedBet(request.status === 'done' ? refIdsOf(request) : []),
);
useAuthStore.subscribe(isSignedOutSelector, (isSignedOut) => {
  if (!isSignedOut || !takeOutPlacedBet()) return;
  const request = getMoneyRequest(BET_REQUEST);
  if (request.outcome && isNews(request)) tellOutside(request.outcome);
});

/** False if the slip holds none. */
function takeOutPlacedBet() {
  const { betSlipPlaced, clearPlacedBet } = useBetSlipStore.getState();
  if (betSlipPlaced.length === 0) return false;
  clearPlacedBet(betSlipPlaced);
  return true;
}
