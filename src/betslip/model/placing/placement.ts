import { customerIdSelector, useAuthStore } from '@/app/auth';
import { getLanguage, translate } from '@/app/i18n';
import { TrackingManager } from '@/app/tracking/events';
import { createStore } from '@/kit/state';
import { showToast } from '@/kit/toasts';
import { balanceSelector, BalanceType, useBalanceStore } from '@/session/balance';
import { betSlipSelectionsSelector } from '../selections/selectors';
import { useBetSlipStore } from '../slip/store';
import { betSlipGetFreebet } from '../wallet/activeFreebet';
import { betSlipPrepareForPlaceSelector } from './placeBody';
import type { BetSlipPlaceResponse } from './schemas';
import { sendBet } from './sendBet';
import { takeOver, type Typed } from './typed';

export type Outcome =
  | { status: 'idle' | 'pending' }
  /** No verdict: nothing was sent, or the answer was lost or made no sense. */
  | { status: 'failed' }
  | { status: 'placed' | 'refused'; reply: BetSlipPlaceResponse };

interface PlacementState {
  outcome: Outcome;
  /** Who pressed. */
  customerId?: number;
  /** The view was closed while the bet was on its way. */
  wasLeft?: boolean;
}

/** The outcome that one view of the slip shows. */
export type Placement = ReturnType<typeof createPlacement>;

export const createPlacement = () => createStore<PlacementState>(() => ({ outcome: IDLE }));

const IDLE: Outcome = { status: 'idle' };

// There is one slip, however many views of it, so there is one request at a time for the whole app.
let isSending = false;

/** Whoever has been signed out meanwhile still learns of the bet; the next customer does not. */
export function outcomeFor({ outcome, customerId }: PlacementState, reader: number | undefined) {
  const isForeign = reader !== undefined && reader !== customerId;
  return isForeign && outcome.status !== 'pending' ? IDLE : outcome;
}

export async function place(placement: Placement, typed: Typed) {
  if (isSending || shownOutcome(placement).status === 'placed') return;
  isSending = true;
  placement.setState({ outcome: { status: 'pending' }, customerId: signedInId(), wasLeft: false });

  let outcome: Outcome = { status: 'failed' };
  try {
    const reply = takeOver(typed) && (await sendSlip());
    if (reply) outcome = { status: reply.errors.length === 0 ? 'placed' : 'refused', reply };
  } finally {
    isSending = false;
    placement.setState({ outcome });
    if (placement.getState().wasLeft) announce(shownOutcome(placement));
  }
}

/** Forgets a verdict. A failure stays in view until the next try: that bet may have been placed. */
export function reset(placement: Placement) {
  if ('reply' in placement.getState().outcome) placement.setState({ outcome: IDLE });
}

const signedInId = () => customerIdSelector(useAuthStore.getState());
const shownOutcome = (placement: Placement) => outcomeFor(placement.getState(), signedInId());

/** The customer may never open this slip again, and must know whether the money has gone. */
function announce({ status }: Outcome) {
  if (status === 'placed') showToast.success(translate('sb_betSlip:placed.title'));
  if (status === 'refused') showToast.error(translate('sb_betSlip:away.refused'));
  if (status === 'failed') showToast.warning(translate('sb_betSlip:away.unknown'));
}

async function sendSlip() {
  const slip = useBetSlipStore.getState();
  const customer = { locale: getLanguage(), freebetId: betSlipGetFreebet() };
  const body = betSlipPrepareForPlaceSelector(slip, customer);
  if (!body) return undefined;

  const balanceBefore = balanceSelector(BalanceType.MAIN)(useBalanceStore.getState());
  const reply = await sendBet(body);
  if (reply)
    TrackingManager.logPlaceBet(body, reply, balanceBefore, betSlipSelectionsSelector(slip));
  return reply;
}
