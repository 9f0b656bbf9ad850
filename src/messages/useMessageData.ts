import type { z } from 'zod';
import {
  askAccount,
  leaveOutOfUserLists,
  UserApiClient,
  useUserMutation,
  useUserQuery,
} from '@/app/account';
import { getQueryClient, isLongList } from '@/kit/query';
import { MessageResponse, MESSAGES_COUNTER_KEY } from '@/session/messages';
import { MESSAGES_DATA_KEY, type MessagesStatus } from './useMessagesData';

type Message = z.output<typeof MessageResponse>;

/** One whole message. Whoever loads it has read it. */
export function useMessageData(taskId: string) {
  const { mutateAsync: markRead } = useUserMutation({
    mutationKey: ['messageUpdateState'],
    // The id may come from a link.
    mutationFn: (id: string) =>
      UserApiClient.put(`/notification/set-read/${encodeURIComponent(id)}`),
    onSuccess(_, id) {
      leaveOutOfUserLists<Message>(
        [MESSAGES_DATA_KEY, 'available' satisfies MessagesStatus],
        (message) => String(message.taskId) === id,
      );
      refreshInbox();
    },
  });

  return useUserQuery({
    queryKey: ['message', taskId],
    async queryFn({ signal }) {
      const path = `/notification/single/${encodeURIComponent(taskId)}`;
      const message = await askAccount(path, MessageResponse, { signal }).catch((error) => {
        // It may be gone, and its card with it.
        if (!signal.aborted) refreshInbox();
        throw error;
      });
      void markRead(taskId);
      return message;
    },
    staleTime: Infinity,
  });
}

/** What has come or gone meanwhile. A long list on screen waits for the next visit, or for a pull. */
function refreshInbox() {
  const client = getQueryClient();
  const lists = { queryKey: [MESSAGES_DATA_KEY] };
  void client.invalidateQueries({ ...lists, refetchType: 'none' });
  void client.refetchQueries({ ...lists, type: 'active', predicate: (list) => !isLongList(list) });
  void client.invalidateQueries({ queryKey: [MESSAGES_COUNTER_KEY] });
}
