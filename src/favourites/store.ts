/*
 * Keeps the pinned markets and the marked events in a store that is saved on the device. The
 * schemas describe the saved part, and the actions are added on top of it. Each action reads the
 * state at the moment it is called, so a removal that follows a slow check keeps what was marked
 * in the meantime. All removals of events go through one helper.
 */
import { z } from 'zod';
import { createPersistedStore, createWithEqFunction } from '@/kit/state';
import type { EventID, MarketTypeID } from '@/vocabulary';

/** Sport and competition are "" when they were unknown at the time of marking. */
const FavouriteLiveEvent = z.object({
  id: z.string(),
  sportId: z.string(),
  competitionId: z.string(),
});
export type FavouriteLiveEvent = z.infer<typeof FavouriteLiveEvent>;

const Favourites = z.object({
  /** Pinned market types, in the order of pinning. */
  marketIds: z.array(z.string()),
  liveEvents: z.array(FavouriteLiveEvent),
});
export type Favourites = z.infer<typeof Favourites>;

interface FavouritesState extends Favourites {
  addMarketId: (id: MarketTypeID) => void;
  removeMarketId: (id: MarketTypeID) => void;
  toggleLiveEvent: (event: FavouriteLiveEvent) => void;
  removeFinishedLiveEvent: (id: EventID | undefined) => void;
  removeFinishedLiveEvents: (ids: readonly EventID[]) => void;
}

/** Kept per device: signing in or out changes nothing here. */
export const useFavouritesStore = createPersistedStore<FavouritesState>(
  {
    name: 'tx_favourites',
    version: 1,
    mayBeOld: true,
    schema: Favourites,
    // Only the two lists are saved; the actions are left out.
    pick: ({ marketIds, liveEvents }) => ({ marketIds, liveEvents }),
  },
  (set, get) => {
    function removeLiveEvents(ids: readonly (EventID | undefined)[]) {
      // Compares ids only, so entries of one event with different sports go together.
      const liveEvents = get().liveEvents.filter(({ id }) => !ids.includes(id));
      // Writes only if something was removed, so a check that finds nothing neither saves nor
      // notifies the readers.
      if (liveEvents.length < get().liveEvents.length) set({ liveEvents });
    }

    return {
      marketIds: [],
      liveEvents: [],

      // Adds at the end, which keeps the order of pinning.
      addMarketId: (id) => set({ marketIds: [...get().marketIds, id] }),
      removeMarketId: (id) => set({ marketIds: get().marketIds.filter((other) => other !== id) }),

      toggleLiveEvent(event) {
        const { liveEvents } = get();
        // Looks for the id together with the sport. With only (A, '1') marked, toggling (A, '')
        // adds a second entry, and toggling either of them then removes both.
        const isMarked = liveEvents.some(
          ({ id, sportId }) => id === event.id && sportId === event.sportId,
        );
        if (isMarked) removeLiveEvents([event.id]);
        else set({ liveEvents: [...liveEvents, event] });
      },

      // An undefined id matches no entry and changes nothing.
      removeFinishedLiveEvent: (id) => removeLiveEvents([id]),
      removeFinishedLiveEvents: removeLiveEvents,
    };
  },
);

export const useFavouritesStoreWithEq = createWithEqFunction(useFavouritesStore);
