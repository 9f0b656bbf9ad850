import { z } from 'zod';

const SessionHistoryItem = z.object({
  loginDate: z.number(),
  /** Absent while the session is open. */
  logoutDate: z.number().optional(),
});
export type SessionHistoryItem = z.infer<typeof SessionHistoryItem>;

export const SessionHistory = z.array(SessionHistoryItem);
