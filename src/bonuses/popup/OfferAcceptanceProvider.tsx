import { useEffect, useEffectEvent, useRef } from 'react';
import { customerIdSelector, isSignedInSelector, useAuthStore } from '@/app/auth';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useIsMoneyMoving } from '@/app/money';
import { useNotificationQueueStore, usePassTurn } from '@/app/popups';
import { useToday } from '@/kit/clock';
import { useModalsStore } from '@/kit/modals';
import { useWsOffersStore } from '@/session/balance';
import { useCalendarOfferVisibility } from '../calendar/useCalendarOfferVisibility';
import { useOfferQueue } from '../lists/useOfferQueue';
import { refetchOffers } from '../model/offerQueries';
import { OFFER_MODAL_KEY } from '../model/vocabulary';
import { answeredOffersSelector, useOfferAcceptanceStore } from './answeredOffers';
import { nextPushedOffer, nextQueuedOffer } from './nextOffer';
import { openOfferModal } from './openOfferModal';

/** Shows a signed-in customer the offers that wait for an answer, after the other start-up pop-ups. */
export function OfferAcceptanceProvider() {
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.BONUS_OFFERS_ACCEPTANCE_ENABLED));
  const isSignedIn = useAuthStore(isSignedInSelector);
  useOffersOfNewDay();
  return isOn && isSignedIn ? <OfferPopup /> : null;
}

/** Midnight ends some offers, and brings the calendar's next gift. */
function useOffersOfNewDay() {
  const today = useToday();
  const knownDay = useRef(today);
  useEffect(() => {
    if (today === knownDay.current) return;
    knownDay.current = today;
    void refetchOffers();
  }, [today]);
}

function OfferPopup() {
  const { offer, isReady } = useNextOffer();
  const hasOffer = offer !== undefined;
  const turn = useNotificationQueueStore((state) => state.currentNotificationId);
  // An offer covers nothing that the customer is busy with: the slip, a tutorial, another offer, or
  // the page on which they pay.
  const hasModal = useModalsStore(({ modals }) => modals.length > 0);
  const isMoneyMoving = useIsMoneyMoving();
  const isBusy = hasModal || isMoneyMoving;

  useEffect(() => {
    const { register, unregister } = useNotificationQueueStore.getState();
    register(OFFER_MODAL_KEY);
    return () => unregister(OFFER_MODAL_KEY);
  }, []);

  const showOffer = useEffectEvent(() => {
    if (offer) openOfferModal(offer);
  });
  useEffect(() => {
    if (!hasOffer) return;
    if (turn === null) useNotificationQueueStore.getState().resetShown(OFFER_MODAL_KEY);
    else if (turn === OFFER_MODAL_KEY && !isBusy) showOffer();
  }, [hasOffer, turn, isBusy]);

  usePassTurn(OFFER_MODAL_KEY, isReady && !hasOffer);
  return null;
}

/** Once the server has pushed offers, they are shown in place of the queue's. */
function useNextOffer() {
  const { filterVisibleOffers } = useCalendarOfferVisibility();
  const isPushed = useWsOffersStore((state) => state.wsOffersReceived);
  const pushedOffers = useWsOffersStore((state) => state.offers);
  const { data: queue = [], isFetched } = useOfferQueue({ enabled: !isPushed });
  const customerId = useAuthStore(customerIdSelector);
  const answered = useOfferAcceptanceStore(answeredOffersSelector(customerId));

  if (isPushed) {
    const visible = filterVisibleOffers(Object.values(pushedOffers).flat());
    return { offer: nextPushedOffer(visible), isReady: true };
  }
  return { offer: nextQueuedOffer(filterVisibleOffers(queue), answered), isReady: isFetched };
}
