import { isAxiosError } from 'axios';
import { handleFailure, openSession } from '@/app/account';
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
      showNotActivated(offer, outcome.error);
      return false;
  }
}

/**
 * Asks the customer, cancels the offer with `cancelOffer` and tells of a failure. With `next` it is
 * a switch. True once all of it is done and the lists know it; false also when the customer says no.
 */
export async function cancelOfferAsync(offer: RunningOffer, next?: WaitingOffer): Promise<boolean> {
  let isDone = false;

  /** Whether the question is settled. */
  async function cancel(): Promise<boolean> {
    const { client, isCurrent } = openSession();
    const outcome = await cancelOffer(offer, client, next);
    if (!isCurrent()) return true;

    switch (outcome.type) {
      case 'cancelled':
        await (next ? showActivated(next) : refetchOffers());
        isDone = true;
        return true;
      case 'not-activated':
        showNotActivated(offer, outcome.error);
        await refetchOffers();
        return true;
      case 'bet-in-play':
        openModal('offer_exception_bet_in_play', <BetInPlayModal isBonus={offer.isBonus} />);
        return false;
      case 'not-cancelled':
        showFailure('offerCancel', getOfferTexts(offer.isBonus).notCancelled, outcome.error);
        return false;
    }
  }

  await openModalAsync(
    'offer-cancel-confirmation',
    <CancelOfferModal isBonus={offer.isBonus} isSwitch={next !== undefined} onAccept={cancel} />,
  );
  return isDone;
}

function showActivated({ isBonus }: WaitingOffer): Promise<void> {
  showToast.success(getOfferTexts(isBonus).activated);
  return refetchOffers();
}

function showNotActivated({ isBonus }: { isBonus: boolean }, error: unknown) {
  showFailure('offerActivate', getOfferTexts(isBonus).notActivated, error);
}

function showFailure(request: string, text: string, error: unknown) {
  if (!(error instanceof Error)) return;
  handleFailure({ error, queryKey: [request], errorCodes: () => ({ default: text }) });
  // Without an answer only the lists can tell whether the request got through.
  if (!isAxiosError(error) || !error.response) void refetchOffers();
}
