import { isAxiosError } from 'axios';
import { useEffect } from 'react';
import { z } from 'zod';
import { API_GATEWAY_URL_V1 } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { parseOrReport } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import { type EventID, LIVE_EVENT_STATUSES_HIDDEN } from '@/vocabulary';
import { favouriteLiveEventsIdsSelector } from './selectors';
import { useFavouritesStore } from './store';

const QUERY_KEY = 'removeNonExistentFavourites';

// Strict: an event that is left out would count as gone. One in a state that is new to us is not.
const FavouriteRemoveLiveEventsResponseSchema = z.array(
  z.object({
    id: z.string(),
    matchInfo: z.object({ eventStatus: z.string().nullable() }).nullable(),
  }),
);

/** When its caller mounts, drops the favourite events that have ended or are no longer known. */
export function useRemoveNonExistentFavourites() {
  useEffect(() => {
    const ids = favouriteLiveEventsIdsSelector(useFavouritesStore.getState());
    if (ids.length === 0) return;
    // Through the cache, so that hosts that mount together share one request. A failed check changes
    // nothing, and the next host to mount checks again.
    void getQueryClient().prefetchQuery({ queryKey: [QUERY_KEY], queryFn: () => removeGone(ids) });
  }, []);
}

/** Removes only ids that were asked about: a star tapped meanwhile stays. */
async function removeGone(ids: EventID[]) {
  const events = parseOrReport(
    FavouriteRemoveLiveEventsResponseSchema,
    await fetchEvents(ids),
    QUERY_KEY,
  );
  if (!events) return [];
  const gone = ids.filter((id) => {
    const status = events.find((event) => event.id === id)?.matchInfo?.eventStatus;
    return !status || LIVE_EVENT_STATUSES_HIDDEN.has(status);
  });
  useFavouritesStore.getState().removeFinishedLiveEvents(gone);
  return gone;
}

async function fetchEvents(ids: EventID[]): Promise<unknown> {
  try {
    return (await sendToGateway(`${API_GATEWAY_URL_V1}/events/by-ids`, { body: { ids } })).data;
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === 404) return [];
    throw error;
  }
}
