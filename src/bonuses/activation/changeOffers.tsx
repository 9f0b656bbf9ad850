import { isAxiosError } from 'axios';
import { handleFailure } from '@/app/account';
import { tokenSelector, useAuthStore } from '@/app/auth';
import { openModal, openModalAsync } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { fetchOfferQueryFn } from '../model/fetchOffers';
import { refetchOffers } from '../model/offerQueries';
import { BetInPlayModal } from './BetInPlayModal';
import { CancelOfferModal } from './CancelOfferModal';
import { getOfferTexts } from './offerTexts';
import { activateOffer, cancelOffer, type RunningOffer, type WaitingOffer } from './requests';

/**
 * Activates a waiting offer and tells the customer how it went. If another of its kind is active,
 * asks whether to cancel that one for it. True once the offer is active and the lists know it.
 */
export async function activateOfferAsync(offer: WaitingOffer): Promise<boolean> {
  const isSameSession = watchSession();
  const outcome = await activateOffer(offer);
  if (!isSameSession()) return false;

  switch (outcome.type) {
    case 'activated':
      await showActivated(offer);
      return true;
    case 'other-is-active':
      return switchTo(offer);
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
    const isSameSession = watchSession();
    const outcome = await cancelOffer(offer, next);
    if (!isSameSession()) return true;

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

async function switchTo(next: WaitingOffer): Promise<boolean> {
  const { isBonus, queueId } = next;
  try {
    const { active } = await fetchOfferQueryFn('ACTIVE');
    const running = active.find((offer) => offer.isBonus === isBonus);
    if (running?.offerQueueId !== queueId)
      return await cancelOfferAsync({ isBonus, offerId: running?.offerId }, next);
    // An earlier request got through, and only its answer was lost.
    await showActivated(next);
    return true;
  } catch (error) {
    showNotActivated(next, error);
    return false;
  }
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

/** An answer can take so long that somebody else is signed in by then. */
function watchSession(): () => boolean {
  const getToken = () => tokenSelector(useAuthStore.getState());
  const token = getToken();
  return () => getToken() === token;
}
