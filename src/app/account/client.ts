import {
  AxiosError as HttpError,
  create,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { isRecord } from '@/kit/data';
import { KPX_API_URL } from '../endpoints';
import { JSON_ONLY } from '../jsonOnly';
import { getDeviceId } from '../storage';

export { HttpError };

/** The customer was signed in until this answer, and the end of the session is told by itself. */
export class SessionEndedError extends HttpError {}

export interface AccountSession {
  getToken: () => string | null;
  /** The platform no longer knows the session that `getToken` gives. */
  onSessionEnded: () => void;
}

export const X_ODDS_SESSION = 'x-odds-session';

const TIMEOUT_MS = 10_000;
const SUCCESS = 200;
const SESSION_INVALID = 421;

let session: AccountSession | undefined;

/** Called once at start-up. Until then requests go without a session. */
export function connectAccountClient(accountSession: AccountSession): void {
  session = accountSession;
}

export async function getHeaders() {
  return { [X_ODDS_SESSION]: session?.getToken() ?? null, 'X-DEVICE-ID': await getDeviceId() };
}

/**
 * Resolves with the envelope's payload; rejects with an `HttpError` that has its result code. A code
 * of digits is always the platform's own word, never the line's status.
 */
export const UserApiClient = create({
  ...JSON_ONLY,
  baseURL: KPX_API_URL,
  timeout: TIMEOUT_MS,
  headers: { 'Content-Type': 'application/json' },
});

UserApiClient.interceptors.request.use(addHeaders);
UserApiClient.interceptors.response.use((answer) => settle(openEnvelope(answer)));

/** A caller's own header wins: that is how a sign-up acts for a session that is not stored yet. */
async function addHeaders(request: InternalAxiosRequestConfig) {
  for (const [name, value] of Object.entries(await getHeaders())) {
    if (!request.headers.has(name)) request.headers.set(name, value);
    if (!request.headers.get(name)) request.headers.delete(name);
  }
  return request;
}

function openEnvelope(answer: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const body = answer.data;
  if (!isRecord(body) || !body.code) return demandSuccess(answer);
  return {
    ...answer,
    status: Number(body.code),
    statusText: typeof body.description === 'string' ? body.description : '',
    data: body.data || body.messageKey,
  };
}

/** The platform has said neither yes nor no, and may have done what it was asked. */
function demandSuccess(answer: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { status, config, request } = answer;
  if (status === SUCCESS) return answer;
  const text = `Answered with status ${status} and no result`;
  throw new HttpError(text, HttpError.ERR_BAD_RESPONSE, config, request, answer);
}

function settle(answer: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { status, statusText, config } = answer;
  if (status === SUCCESS) return answer;

  // A late answer about an earlier session must not end the one that has begun since.
  const sentToken = config.headers.get(X_ODDS_SESSION) || null;
  const isOver = status === SESSION_INVALID && sentToken === (session?.getToken() || null);
  if (isOver) session?.onSessionEnded();
  const Failure = isOver && sentToken ? SessionEndedError : HttpError;
  throw new Failure(statusText, String(status), config, answer.request, answer);
}
