import { isAxiosError } from 'axios';
import { ownValue } from '@/kit/data';
import type { ToastRecord } from '@/kit/toasts';
import { useLiveChatStore } from '../liveChat';

/** `title` is a translation key. */
type ErrorToastOptions = Pick<ToastRecord, 'title' | 'duration' | 'links'>;

/** A key or finished text, the same with options, or a callback that replaces the toast. */
export type ErrorEntry = string | readonly [string, ErrorToastOptions?] | (() => void);

/** A caller's messages by result code, made from the body of the refusal and the whole failure. */
export type ErrorCodes = (
  data: unknown,
  error: unknown,
) => {
  [code: number]: ErrorEntry | undefined;
  default?: ErrorEntry;
};

const UNEXPECTED_ERROR = 'vm_core:core.unexpectedErrorAlone';
const UNEXPECTED_ERROR_WITH_SUPPORT: ErrorEntry = [
  'vm_core:core.unexpectedError',
  {
    links: {
      0: {
        text: 'vm_core:core.customerSupportLink',
        callback: () => useLiveChatStore.getState().openLiveChat(),
        // Hides the toast at the press, since it would lie over the chat that opens.
        hideOnPress: true,
      },
    },
  },
];

const COMMON_MESSAGES: Record<string, string> = {
  451: 'vm_common:kpx.login.errorCodes.userAuthenticationNotSucceeded',
  458: 'vm_common:kpx.login.errorCodes.customerAccountIsNotActive',
  465: 'vm_common:kpx.changePassword.errorCodes.wrongCustomerPassword',
  474: 'vm_common:kpx.login.errorCodes.wrongPassword',
  475: 'vm_common:kpx.login.errorCodes.customerAccountIsBlocked',
  486: 'vm_common:kpx.login.errorCodes.accountBlockedByCustomer',
  491: 'vm_common:kpx.login.errorCodes.customerInRegistrationProcess',
  777: 'vm_common:kpx.login.errorCodes.accountBlockedTooManyLoginAttempts',
  1020: 'vm_common:kpx.deposit.errorCodes.dailyDepositsLimitExceeded',
  1022: 'vm_common:kpx.deposit.errorCodes.monthlyDepositsLimitExceeded',
  2006: 'vm_common:kpx.deposit.errorCodes.depositTurnoverLimitExceeded',
  2011: 'vm_common:kpx.login.errorCodes.loggedInTimeExceededDay',
  2013: 'vm_common:kpx.login.errorCodes.loggedInTimeExceededMonth',
  10205: 'vm_common:kpx.login.errorCodes.customerRestrictionsExceptionCannotLogin',
};

/** What to tell the customer about a failure. */
export function mapper({
  error,
  errorCodes,
}: {
  error: unknown;
  errorCodes?: ErrorCodes;
}): ErrorEntry {
  const refusal = isAxiosError<unknown>(error) ? error : undefined;
  const entries = errorCodes?.(refusal?.response?.data, error) ?? {};
  const code = refusal?.code;
  const byCode = code && (entries[Number(code)] || ownValue(COMMON_MESSAGES, code));
  const { isOffered } = useLiveChatStore.getState();
  const unexpected = isOffered ? UNEXPECTED_ERROR_WITH_SUPPORT : UNEXPECTED_ERROR;
  return byCode || entries.default || unexpected;
}
