import { handleFailure, judgeFailure, openSession } from '@/app/account';
import { openModal, openModalAsync } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { refetchOffers } from '../model/offerQueries';
import { getOfferTexts } from '../model/offerTexts';
import { BetInPlayModal } from './BetInPlayModal';
import { CancelOfferModal } from './CancelOfferModal';
import { activateOffer, cancelOffer, type RunningOffer, type WaitingOffer } from './requests';

/**
 * Activates a waiting offer and tells the customer how it went. If another of its kind is active,
 * asks whether to cancel that one for it. True once the offer is active and the lists know it.
 */
export async function activateOfferAsync(offer: WaitingOffer): Promise<boolean> {
  const { client, isCurrent } = openSession();
  const outcome = await activateOffer(offer, client);
  if (!isCurrent()) return false;

  switch (outcome.type) {
    case 'activated':
      await showActivated(offer);
      return true;
    case 'other-is-active':
      return cancelOfferAsync(outcome.running, offer);
    case 'not-activated':
      showFailure('offerActivate', getOfferTexts(offer.isBonus).notActivated, outcome.error);
      return false;
  }
}

/**
 * Asks the customer, cancels the offer with `cancelOffer` and tells of a failure. With `next` it is
 * a switch. True once all of it is done and the lists know it; false also when the customer says no.
 */
export function cancelOfferAsync(offer: RunningOffer, next?: WaitingOffer): Promise<boolean> {
  return ask(offer, () => cancel(offer, next), next !== undefined);
}

/** The same for several, each with its own question. None is cancelled before the last "yes". */
export async function cancelOffersAsync(offers: readonly RunningOffer[]): Promise<boolean> {
  async function cancelAll(): Promise<Attempt> {
    for (const offer of offers) {
      const attempt = await cancel(offer);
      if (attempt !== 'done') return attempt;
    }
    return 'done';
  }
  for (const offer of offers) {
    const isLast = offer === offers.at(-1);
    if (!(await ask(offer, isLast ? cancelAll : async () => 'done'))) return false;
  }
  return true;
}

/** "open": the question stays, and can be answered again. */
type Attempt = 'done' | 'failed' | 'open';

/** Whether the customer has agreed, and what they have agreed to is done. */
async function ask({ isBonus }: RunningOffer, onYes: () => Promise<Attempt>, isSwitch = false) {
  let attempt: Attempt | undefined;

  async function accept() {
    attempt = await onYes();
    return attempt !== 'open';
  }
  await openModalAsync(
    'offer-cancel-confirmation',
    <CancelOfferModal isBonus={isBonus} isSwitch={isSwitch} onAccept={accept} />,
  );
  return attempt === 'done';
}

async function cancel(offer: RunningOffer, next?: WaitingOffer): Promise<Attempt> {
  const { client, isCurrent } = openSession();
  const outcome = await cancelOffer(offer, client, next);
  if (!isCurrent()) return 'failed';

  switch (outcome.type) {
    case 'cancelled':
      await (next ? showActivated(next) : refetchOffers());
      return 'done';
    case 'not-activated':
      showFailure('offerActivate', getOfferTexts(offer.isBonus).onlyCancelled, outcome.error);
      await refetchOffers();
      return 'failed';
    case 'bet-in-play':
      openModal('offer_exception_bet_in_play', <BetInPlayModal isBonus={offer.isBonus} />);
      return 'open';
    case 'not-cancelled':
      showFailure('offerCancel', getOfferTexts(offer.isBonus).notCancelled, outcome.error);
      return 'open';
  }
}

function showActivated({ isBonus }: WaitingOffer): Promise<void> {
  showToast.success(getOfferTexts(isBonus).activated);
  return refetchOffers();
}

function showFailure(request: string, text: string, error: unknown) {
  if (!(error instanceof Error)) return;
  handleFailure(error, request, { errorCodes: () => ({ default: text }) });
  // Without a clear answer only the lists can tell whether the request got through.
  if (judgeFailure(error).status === 'unknown') void refetchOffers();
}
