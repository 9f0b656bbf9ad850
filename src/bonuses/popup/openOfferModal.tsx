import { handleFailure, UserApiClient } from '@/app/account';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { FEATURES, isFeatureActive } from '@/app/flags';
import { openModal } from '@/kit/modals';
import { useWsOffersStore } from '@/session/balance';
import type { OfferItem } from '../model/offerItem';
import { OFFER_QUEUE_QUERY_KEY, refetchOffers } from '../model/offerQueries';
import { OFFER_MODAL_KEY } from '../model/vocabulary';
import { useOfferAcceptanceStore } from './answeredOffers';
import { OfferModal } from './OfferModal';

/** Lets the customer take or leave the offer. Once answered, it does not pop up by itself again. */
export function openOfferModal(offer: OfferItem): void {
  const customerId = customerIdSelector(useAuthStore.getState());

  function onAnswer() {
    if (customerId && offer.offerId)
      useOfferAcceptanceStore.getState().addAcceptedOffer(customerId, offer.offerId);
    if (useWsOffersStore.getState().wsOffersReceived && offer.offerQueueId) {
      void markAsReaded(offer.offerQueueId);
      useWsOffersStore.getState().removeWsOffer(offer.offerQueueId);
      // The number of waiting offers comes from the queue, which may have been fetched before this
      // offer was pushed.
      void refetchOffers([OFFER_QUEUE_QUERY_KEY]);
    }
    close();
  }

  const close = openModal(OFFER_MODAL_KEY, <OfferModal offer={offer} onAnswer={onAnswer} />);
}

/** Otherwise the server would push the offer again. */
async function markAsReaded(offerQueueId: number) {
  if (!isFeatureActive(FEATURES.BONUS_OFFERS_ACCEPTANCE_ENABLED)) return;
  try {
    await UserApiClient.post(`/offers/readed/${offerQueueId}`);
  } catch (error) {
    if (error instanceof Error) handleFailure(error, 'markOfferAsRead');
  }
}
