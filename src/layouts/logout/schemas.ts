/*
 * Checks the session history answer, whose times formatActivityTime subtracts as epoch
 * milliseconds, taking the present for an absent logoutDate.
 */
import { z } from 'zod';
import { listOf, optionalFields } from '@/kit/data';

const SessionHistoryItem = z.object({
  loginDate: z.number(),
  /** Absent while the session is open. */
  ...optionalFields({ logoutDate: z.number() }),
});
export type SessionHistoryItem = z.infer<typeof SessionHistoryItem>;

export const SessionHistory = listOf(SessionHistoryItem);
