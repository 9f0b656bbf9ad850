import { askAccount, useUserList } from '@/app/account';
import { pageOf } from '@/kit/data';
import { keepFirstPages } from '@/kit/query';
import { MessagesResponse } from '@/session/messages';

/** Not yet read, and read. */
export type MessagesStatus = 'available' | 'read';

export const MESSAGES_DATA_KEY = 'messages';

const PAGE_SIZE = 20;
const FRESH_MS = 5 * 60 * 1000;

/** The messages of one status and one group, page by page. Without a group it asks for nothing. */
export function useMessagesData(status: MessagesStatus, group: number | undefined) {
  const { entries, fetchMore, query } = useUserList({
    queryKey: [MESSAGES_DATA_KEY, status, group],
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
  const { hasNextPage, isFetching, isLoadingError, isFetchingNextPage, isPending, refetch } = query;
  // All that was loaded has been read, and there is more.
  const isRefilling = entries.length === 0 && hasNextPage && isFetching;

  return {
    messages: entries,
    /** Only at first: a reload keeps the messages on screen. */
    isLoading: isPending || isRefilling,
    isLoadingError,
    hasNextPage,
    isFetchingNextPage,
    refetch() {
      keepFirstPages([MESSAGES_DATA_KEY]);
      return refetch();
    },
    fetchMore,
  };
}
