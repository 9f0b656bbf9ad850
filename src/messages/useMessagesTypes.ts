/*
 * Loads the groups once, keeps them for good, and returns an empty list until they are there.
 */
import type { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { recordByRecord } from '@/kit/data';
import { MessagesTypes } from '@/session/messages';

type MessageType = z.output<typeof MessagesTypes>[number];

/**
 * One shared array, so that `types` stays the same object between renders without data. It is
 * empty after a failed load too; isLoadingError tells the two apart.
 */
const NO_TYPES: MessageType[] = [];

/** The groups of messages, "all" first. */
export function useMessagesTypes() {
  const { data, isLoadingError, refetch } = useUserQuery({
    queryKey: ['messages_types'],
    queryFn: ({ signal }) =>
      askAccount('/notification/types', recordByRecord(MessagesTypes), { signal }),
    staleTime: Infinity,
    failureToast: 'once-loaded',
  });
  return { types: data ?? NO_TYPES, isLoadingError, refetch };
}
