import { useMutation } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useEffect } from 'react';
import { z } from 'zod';
import { EVENTS_SEARCH_API } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { getLanguage } from '@/app/i18n';
import { listOf } from '@/kit/data';
import { useFocusEffect } from '@/kit/focus';
import { useLatest } from '@/kit/hooks';
import { captureException } from '@/kit/reporting';
import { EventID } from '@/vocabulary';
import { useNotificationWebSocket } from '../legacy-socket/context';
import { askForEvents } from './freshResults';
import { useSearchResultsStore } from './searchResultsStore';

const MAX_RESULTS = 5000;
const FIRST_EVENT_DEADLINE_MS = 5000;
/**
 * An event that has just left the offer never arrives, and must not hold back the other results.
 */
const OTHER_EVENTS_DEADLINE_MS = 2000;

const SearchResponse = z.object({ items: listOf(z.object({ id: EventID })) });

/**
 * Gives the function that searches for a text. The gateway names the events and the legacy socket
 * brings them; the outcome is in `useSearchResultsStore`.
 */
export function useSearch(): (searchText: string) => void {
  const { webSocket } = useNotificationWebSocket();
  const {
    mutate,
    variables: searchText,
    data: ids,
    error,
  } = useMutation({ mutationKey: ['search'], mutationFn: findEventIds, onError: report });

  useEffect(() => {
    const { setEventIds, stopLoading, fail } = useSearchResultsStore.getState();
    if (error) return fail();
    if (!ids) return undefined;
    if (ids.length === 0) {
      setEventIds(ids);
      return stopLoading();
    }
    if (!webSocket) return undefined;
    setEventIds(ids);
    askForEvents(webSocket, ids);
    return awaitEvents();
  }, [ids, error, webSocket]);

  // On the way back to the results, some may have left the offer.
  const latestText = useLatest(searchText);
  useFocusEffect(() => {
    const text = latestText.current;
    if (text !== undefined && !useSearchResultsStore.getState().isIdle) mutate(text);
  }, [mutate, latestText]);

  useEffect(
    () =>
      useSearchResultsStore.subscribe(
        ({ retries }) => retries,
        () => searchText !== undefined && mutate(searchText),
      ),
    [mutate, searchText],
  );

  return mutate;
}

/** Ends the loading when the found events are late. Returns the function that cancels it. */
function awaitEvents() {
  const { stopLoading, fail } = useSearchResultsStore.getState();
  let deadline = setTimeout(fail, FIRST_EVENT_DEADLINE_MS);
  const stopWatching = useSearchResultsStore.subscribe(
    ({ events }) => events.size > 0,
    (hasEvents) => {
      if (!hasEvents) return;
      clearTimeout(deadline);
      deadline = setTimeout(stopLoading, OTHER_EVENTS_DEADLINE_MS);
    },
    { fireImmediately: true },
  );
  return () => {
    stopWatching();
    clearTimeout(deadline);
  };
}

async function findEventIds(searchText: string) {
  const body = { offset: 0, size: MAX_RESULTS, language: getLanguage(), searchText };
  const { items } = await askGateway(EVENTS_SEARCH_API, SearchResponse, { body });
  return items.map(({ id }) => id);
}

function report(error: Error) {
  captureException(error, {
    tags: { type: isAxiosError(error) ? '[Search] request error' : '[Search] mismatch data' },
  });
}
