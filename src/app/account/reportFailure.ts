import { isAxiosError } from 'axios';
import { captureException } from '@/kit/reporting';

/** Everyday refusals, by a piece of the request's path: the customer is told, the team is not. */
const SKIP_SENTRY_ENDPOINTS: Record<string, readonly number[]> = {
  '/offers/turnover/balance/freebet/activate/': [500, 904],
  '/offers/turnover/balance/freebet/cancel/': [500, 904],
  '/offers/turnover/bonus/activate/': [500, 904],
  '/offers/turnover/bonus/cancel/': [500, 904],
  '/offers/turnover/bonus': [421, 451, 474, 458, 486],
  '/customer/session/login': [421, 451, 474, 458, 486, 475, 777],
  '/customer/account/kyc/verification': [421],
  '/notification/count': [421],
  '/payment/payment/initialize': [1020, 1022, 2006],
};

const reported = new WeakSet<Error>();

/**
 * To the crash reporter, by the name of the request, unless it is an everyday refusal. Once, however
 * often the customer is told.
 */
export function reportFailure(error: unknown, request: string): void {
  const failure = error instanceof Error ? error : new Error();
  if (isExpectedRefusal(error) || reported.has(failure)) return;
  reported.add(failure);
  captureException(failure.message || 'No description', { tags: { type: `[${request}]` } });
}

export function isExpectedRefusal(error: unknown): boolean {
  if (!isAxiosError(error)) return false;
  const code = Number(error.code || error.response?.status);
  // Some callers leave out the leading slash; a second one does no harm here.
  const path = `/${error.config?.url ?? ''}`;
  return Object.entries(SKIP_SENTRY_ENDPOINTS).some(
    ([fragment, codes]) => path.includes(fragment) && codes.includes(code),
  );
}
