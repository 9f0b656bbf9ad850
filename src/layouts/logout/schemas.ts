import { z } from 'zod';

const SessionHistoryItem = z.object({
  loginDate: z.number(),
  /** Absent while the session is open. */
  logoutDate: z.number().optional(),
  // The server spells it so.
  sesionUUID: z.string(),
  sessionStatus: z.enum(['BLOCKED', 'OPENED', 'CLOSED']),
  terminateReasonType: z.enum([
    'NOT_TERMINATED',
    'BY_USER_LOGOUT',
    'SESSION_TIMEOUT',
    'CUSTOMER_SESSION_LIMIT',
    'LOGGED_INTO_ANOTHER_DEVICE',
  ]),
});
export type SessionHistoryItem = z.infer<typeof SessionHistoryItem>;

export const SessionHistory = z.array(SessionHistoryItem);
