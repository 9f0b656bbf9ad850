import { askAccount, UserApiClient, useUserMutation, useUserQuery } from '@/app/account';
import { getQueryClient } from '@/kit/query';
import { MessageResponse, MESSAGES_COUNTER_KEY } from '@/session';
import { MESSAGES_DATA_KEY } from './useMessagesData';

/** One whole message. Whoever loads it has read it. */
export function useMessageData(taskId: string) {
  const { mutateAsync: markRead } = useUserMutation({
    mutationKey: ['messageUpdateState'],
    // The id may come from a link.
    mutationFn: (id: string) =>
      UserApiClient.put(`/notification/set-read/${encodeURIComponent(id)}`),
    onSuccess() {
      for (const queryKey of [[MESSAGES_DATA_KEY], [MESSAGES_COUNTER_KEY]])
        void getQueryClient().invalidateQueries({ queryKey });
    },
  });

  return useUserQuery({
    queryKey: ['message', taskId],
    async queryFn({ signal }) {
      const path = `/notification/single/${encodeURIComponent(taskId)}`;
      const message = await askAccount(path, MessageResponse, { signal });
      void markRead(taskId);
      return message;
    },
    staleTime: Infinity,
  });
}
