import { askAccount, useUserList } from '@/app/account';
import { pageOf } from '@/kit/data';
import { MessagesResponse } from '@/session';

/** Not yet read, and read. */
export type MessagesStatus = 'available' | 'read';

export const MESSAGES_DATA_KEY = 'messages';

const PAGE_SIZE = 20;
const FRESH_MS = 5 * 60 * 1000;

/** The messages of one status and one group, page by page. Without a group it asks for nothing. */
export function useMessagesData(status: MessagesStatus, group: number | undefined) {
  const { entries, fetchMore, query } = useUserList({
    queryKey: [MESSAGES_DATA_KEY, group, status],
    pageSize: PAGE_SIZE,
    fetchPage(offset, { signal }) {
      // The group of all messages has no number of its own on the server.
      const params = { status, group: group || undefined, limit: PAGE_SIZE, offset };
      const page = pageOf(MessagesResponse.element, { mustKeepSome: true });
      return askAccount('/notification/all', page, { params, signal });
    },
    idOf: ({ taskId }) => taskId,
    enabled: group !== undefined,
    staleTime: FRESH_MS,
    failureToast: 'once-loaded',
  });
  const { hasNextPage, isLoadingError, isFetchingNextPage, isPending, refetch } = query;

  return {
    messages: entries,
    /** Only at first: a reload keeps the messages on screen. */
    isLoading: isPending,
    isLoadingError,
    hasNextPage,
    isFetchingNextPage,
    refetch,
    fetchMore,
  };
}
