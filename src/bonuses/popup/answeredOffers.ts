import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';

interface OfferAcceptanceState {
  /** By customer: the `offerId`s that they have taken or left in the pop-up. */
  acceptedOffers: Record<string, readonly number[]>;
  addAcceptedOffer: (customerId: number, offerId: number) => void;
}

const NONE: readonly number[] = [];

/** What must not pop up again on this phone. */
export const useOfferAcceptanceStore = createPersistedStore<OfferAcceptanceState>(
  {
    name: 'tx-offer-acceptance',
    mayBeOld: true,
    schema: z.object({ acceptedOffers: z.record(z.string(), z.array(z.number())) }),
    pick: ({ acceptedOffers }) => ({ acceptedOffers }),
  },
  (set, get) => ({
    acceptedOffers: {},
    addAcceptedOffer(customerId, offerId) {
      const { acceptedOffers } = get();
      const answered = answeredOffersSelector(customerId)(get());
      set({ acceptedOffers: { ...acceptedOffers, [customerId]: [...answered, offerId] } });
    },
  }),
);

export const answeredOffersSelector =
  (customerId: number | undefined) =>
  ({ acceptedOffers }: Pick<OfferAcceptanceState, 'acceptedOffers'>) =>
    acceptedOffers[String(customerId)] ?? NONE;
