import { useMutation } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useEffect } from 'react';
import { z } from 'zod';
import { EVENTS_SEARCH_API } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { getLanguage } from '@/app/i18n';
import { listOf } from '@/kit/data';
import { captureException } from '@/kit/reporting';
import { sendMessage } from '@/kit/socket';
import { EventID } from '@/vocabulary';
import { useNotificationWebSocket } from '../legacy-socket/context';
import { WebSocketMessages } from '../messages/WebSocketMessages';
import { useSearchResultsStore } from './searchResultsStore';

const MAX_RESULTS = 5000;
/** An event that has just left the offer never comes, and must not hold back the others. */
const EVENTS_DEADLINE_MS = 2000;

const SearchResponse = z.object({ items: listOf(z.object({ id: EventID })) });

/**
 * Gives the function that searches for a text. The gateway names the events and the legacy socket
 * brings them; the outcome is in `useSearchResultsStore`.
 */
export function useSearch(): (searchText: string) => void {
  const { webSocket } = useNotificationWebSocket();
  const {
    mutate,
    data: ids,
    error,
  } = useMutation({ mutationKey: ['search'], mutationFn: findEventIds, onError: report });

  useEffect(() => {
    const { setEventIds, stopLoading } = useSearchResultsStore.getState();
    if (error || ids?.length === 0) return stopLoading();
    if (!ids || !webSocket) return undefined;
    setEventIds(ids);
    // Withdrawn at once: the answer still comes, and no updates follow.
    sendMessage(webSocket, WebSocketMessages.subscribeBase(ids));
    sendMessage(webSocket, WebSocketMessages.unsubscribeBase(ids));
    const deadline = setTimeout(stopLoading, EVENTS_DEADLINE_MS);
    return () => clearTimeout(deadline);
  }, [ids, error, webSocket]);

  return mutate;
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
