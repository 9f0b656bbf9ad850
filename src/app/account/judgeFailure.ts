import { isAxiosError } from 'axios';
import { SignedOutError } from './openSession';

/** Why nothing was done, where the app can tell without the caller. */
export type RefusalReason = 'signed-out' | 'too-many' | 'other';

export type Failure =
  /** A clear no: nothing was done. */
  | { status: 'refused'; reason: RefusalReason; error?: unknown }
  /** No answer, or none that makes sense: it may have been done. */
  | { status: 'unknown'; error?: unknown };

const SESSION_ENDED = [401, 421];
const TOO_MANY_REQUESTS = 429;
const TIMED_OUT = 408;

/** Whether a failed request may have been carried out all the same. */
export function judgeFailure(error: unknown): Failure {
  if (error instanceof SignedOutError) return { status: 'refused', reason: 'signed-out', error };
  const code = getPlatformCode(error) ?? getRefusalStatus(error);
  if (code === undefined || isServerFault(code)) return { status: 'unknown', error };
  if (SESSION_ENDED.includes(code)) return { status: 'refused', reason: 'signed-out', error };
  const reason = code === TOO_MANY_REQUESTS ? 'too-many' : 'other';
  return { status: 'refused', reason, error };
}

/** The server has looked at the request itself and said no to it. */
export function isRefusal(error: unknown): boolean {
  const failure = judgeFailure(error);
  return failure.status === 'refused' && failure.reason === 'other';
}

/** The same question can have another answer in a moment. Any clear no would only come again. */
export function mayPass(error: unknown): boolean {
  const failure = judgeFailure(error);
  return failure.status === 'unknown' || failure.reason === 'too-many';
}

const isServerFault = (code: number) => code >= 500 && code < 600;

/** The account platform's own code, which comes with status 200. The small ones are refusals too. */
export function getPlatformCode(error: unknown): number | undefined {
  return isAxiosError(error) && /^\d+$/.test(error.code ?? '') ? Number(error.code) : undefined;
}

function getRefusalStatus(error: unknown): number | undefined {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return status !== undefined && status >= 400 && status !== TIMED_OUT ? status : undefined;
}
