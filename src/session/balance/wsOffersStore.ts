import { createStore, createWithEqFunction } from '@/kit/state';
import type { OfferItemBase } from './offerItem';
import type { WsOffersData } from './schemas';

interface WsOffersState {
  /** Bonus offers that the customer has not seen yet, under the server's own keys. */
  offers: WsOffersData;
  /** Once the socket has pushed offers, they are read from here instead of the server's queue. */
  wsOffersReceived: boolean;
  setInitialWsOffers: (offers: WsOffersData) => void;
  updateWsOffers: (offers: WsOffersData) => void;
  removeWsOffer: (offerQueueId: number) => void;
  resetStore: () => void;
}

const initialState = { offers: {}, wsOffersReceived: false };

const isUnseen = (offer: OfferItemBase) => !offer.isSeenByCustomer;

export const useWsOffersStore = createStore<WsOffersState>((set, get) => ({
  ...initialState,
  setInitialWsOffers: (offers) =>
    set({
      offers: keepOnly(offers, isUnseen),
      wsOffersReceived: get().wsOffersReceived || Object.keys(offers).length > 0,
    }),
  updateWsOffers: (offers) =>
    set({ offers: { ...get().offers, ...keepOnly(offers, isUnseen) }, wsOffersReceived: true }),
  removeWsOffer: (offerQueueId) =>
    set({ offers: keepOnly(get().offers, (offer) => offer.offerQueueId !== offerQueueId) }),
  resetStore: () => set(initialState),
}));

/** @public */
export const useWsOffersStoreWithEq = createWithEqFunction(useWsOffersStore);

function keepOnly(offers: WsOffersData, keep: (offer: OfferItemBase) => boolean): WsOffersData {
  return Object.fromEntries(Object.entries(offers).map(([key, list]) => [key, list.filter(keep)]));
}
