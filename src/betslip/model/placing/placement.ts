import { customerIdSelector, useAuthStore } from '@/app/auth';
import { getLanguage, translate } from '@/app/i18n';
import { TrackingManager } from '@/app/tracking/events';
import { createStore } from '@/kit/state';
import { showToast } from '@/kit/toasts';
import { balanceSelector, BalanceType, useBalanceStore } from '@/session/balance';
import { betSlipRefIdsSelector, betSlipSelectionsSelector } from '../selections/selectors';
import type { BetSlipState } from '../slip/state';
import { useBetSlipStore } from '../slip/store';
import { betSlipGetFreebet } from '../wallet/activeFreebet';
import { betSlipPrepareForPlaceSelector } from './placeBody';
import type { BetSlipPlaceResponse } from './schemas';
import { sendBet } from './sendBet';
import { takeOver, type Typed } from './typed';

export type Outcome =
  | { status: 'idle' | 'pending' }
  /** The press found no bet that could be sent. */
  | { status: 'unsent' }
  /** The bet went out, and its answer was lost or made no sense: it may have been placed. */
  | { status: 'unknown' }
  | { status: 'placed' | 'refused'; reply: BetSlipPlaceResponse };

interface PlacementState {
  outcome: Outcome;
  /** Who pressed. */
  customerId?: number;
  pressedAt?: number;
  /** The slip as it went out. The customer may go on picking meanwhile. */
  sent?: BetSlipState;
  /** The view was closed while the bet was on its way. */
  wasLeft?: boolean;
}

/** The outcome that one view of the slip shows. */
export type Placement = ReturnType<typeof createPlacement>;

export const createPlacement = () => createStore<PlacementState>(firstState);

const IDLE: Outcome = { status: 'idle' };
const UNKNOWN: Outcome = { status: 'unknown' };

/** An answer can be lost faster than a finger taps twice. */
const PAUSE_AFTER_UNKNOWN_MS = 2000;
/** So can a refusal come, and the second tap would accept new odds that nobody has read. */
const DOUBLE_TAP_MS = 500;

// There is one slip, however many views of it, so there is one request at a time for the whole app.
let isSending = false;

/** Whoever has been signed out meanwhile still learns of the bet; the next customer does not. */
export function outcomeFor({ outcome, customerId }: PlacementState, reader: number | undefined) {
  const isForeign = reader !== undefined && reader !== customerId;
  return isForeign && outcome.status !== 'pending' ? IDLE : outcome;
}

export async function place(placement: Placement, typed: Typed) {
  if (isSending || !takesPress(placement)) return;
  const isReadable = takeOver(typed);
  const sent = useBetSlipStore.getState();
  const customer = { locale: getLanguage(), freebetId: betSlipGetFreebet() };
  const body = isReadable && betSlipPrepareForPlaceSelector(sent, customer);
  const press = { customerId: signedInId(), pressedAt: performance.now(), wasLeft: false };
  if (!body) return placement.setState({ ...press, outcome: { status: 'unsent' } });

  isSending = true;
  placement.setState({ ...press, sent, outcome: { status: 'pending' } });
  // Saved before the request, for the customer who tires of waiting and restarts the app.
  const unconfirmed = { customerId: press.customerId, refIds: betSlipRefIdsSelector(sent) };
  sent.setUnconfirmedBet(unconfirmed);
  let reply: BetSlipPlaceResponse | undefined;
  try {
    const balanceBefore = balanceSelector(BalanceType.MAIN)(useBalanceStore.getState());
    reply = await sendBet(body);
    if (reply)
      TrackingManager.logPlaceBet(body, reply, balanceBefore, betSlipSelectionsSelector(sent));
  } finally {
    isSending = false;
    sent.setUnconfirmedBet(reply ? null : { ...unconfirmed, lostAt: performance.now() });
    placement.setState({ outcome: outcomeOf(reply) });
    if (placement.getState().wasLeft) announce(shownOutcome(placement));
  }
}

/** Forgets a verdict. An unknown outcome stays in view until the next try. */
export function reset(placement: Placement) {
  const { status } = placement.getState().outcome;
  if (status !== 'pending' && status !== 'unknown') placement.setState({ outcome: IDLE });
}

/** The doubt about a bet outlives its view, for as long as the slip holds any of that bet. */
function firstState(): PlacementState {
  const slip = useBetSlipStore.getState();
  const bet = slip.betSlipUnconfirmedBet;
  const isHeld = bet && betSlipRefIdsSelector(slip).some((refId) => bet.refIds.includes(refId));
  return isHeld && !isSending
    ? { outcome: UNKNOWN, customerId: bet.customerId }
    : { outcome: IDLE };
}

function takesPress(placement: Placement) {
  const { status } = shownOutcome(placement);
  if (status === 'unknown') {
    const lostAt = useBetSlipStore.getState().betSlipUnconfirmedBet?.lostAt;
    return hasPassed(PAUSE_AFTER_UNKNOWN_MS, lostAt);
  }
  if (status === 'refused') return hasPassed(DOUBLE_TAP_MS, placement.getState().pressedAt);
  return status !== 'placed';
}

const hasPassed = (ms: number, since = -Infinity) => performance.now() - since >= ms;

function outcomeOf(reply: BetSlipPlaceResponse | undefined): Outcome {
  if (!reply) return UNKNOWN;
  return { status: reply.errors.length === 0 ? 'placed' : 'refused', reply };
}

const signedInId = () => customerIdSelector(useAuthStore.getState());
const shownOutcome = (placement: Placement) => outcomeFor(placement.getState(), signedInId());

/** The customer may never open this slip again, and must know whether the money has gone. */
function announce({ status }: Outcome) {
  if (status === 'placed') showToast.success(translate('sb_betSlip:placed.title'));
  if (status === 'refused') showToast.error(translate('sb_betSlip:away.refused'));
  if (status === 'unknown') showToast.warning(translate('sb_betSlip:away.unknown'));
}
