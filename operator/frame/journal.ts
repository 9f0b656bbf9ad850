import type { IncomingHttpHeaders } from 'node:http';
import { type Clock, timeText } from './clock';
import { WrongForm } from './exactForm';

type ReceivedText = { connection: number; path: string; at: string; text: string };
type ReceivedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  /** Parsed if it is JSON, else the text; absent without a body. */
  body?: unknown;
};
type Complaint = { at: string; path: string; reason: string; text: string };

/** What the app sent, and what was wrong with it. */
export function createJournal(clock: Clock) {
  const texts: ReceivedText[] = [];
  const requests: ReceivedRequest[] = [];
  const complaints: Complaint[] = [];

  /** A fault of the operator itself is listed too, so that no test passes over it. */
  function complain(path: string, error: unknown, text = '') {
    const reason = error instanceof WrongForm ? error.message : `operator fault: ${stackOf(error)}`;
    complaints.push({ at: timeText(clock.now()), path, reason, text });
    return reason;
  }

  return { texts, requests, complaints, complain };
}

function stackOf(error: unknown) {
  return error instanceof Error ? error.stack : String(error);
}
