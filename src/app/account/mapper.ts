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

const SUPPORT_LINK = 'vm_common:account.userData.contactSupportButtonLabel';

/** The message with a link that opens the support chat. */
const withSupport = (message: string, text: string): ErrorEntry => [
  message,
  {
    links: {
      0: {
        text,
        callback: () => useLiveChatStore.getState().openLiveChat(),
        // Hides the toast at the press, since it would lie over the chat that opens.
        hideOnPress: true,
      },
    },
  },
];

const UNEXPECTED_ERROR = 'vm_core:core.unexpectedErrorAlone';
const UNEXPECTED_ERROR_WITH_SUPPORT = withSupport(
  'vm_core:core.unexpectedError',
  'vm_core:core.customerSupportLink',
);

const COMMON_MESSAGES: Record<string, string> = {
  451: 'vm_common:kpx.login.errorCodes.userAuthenticationNotSucceeded',
  465: 'vm_common:kpx.changePassword.errorCodes.wrongCustomerPassword',
  474: 'vm_common:kpx.login.errorCodes.wrongPassword',
  491: 'vm_common:kpx.login.errorCodes.customerInRegistrationProcess',
  777: 'vm_common:kpx.login.errorCodes.accountBlockedTooManyLoginAttempts',
  1020: 'vm_common:kpx.deposit.errorCodes.dailyDepositsLimitExceeded',
  1022: 'vm_common:kpx.deposit.errorCodes.monthlyDepositsLimitExceeded',
  2006: 'vm_common:kpx.deposit.errorCodes.depositTurnoverLimitExceeded',
  2011: 'vm_common:kpx.login.errorCodes.loggedInTimeExceededDay',
  2013: 'vm_common:kpx.login.errorCodes.loggedInTimeExceededMonth',
};

/** Only the customer support can say more, and whoever reads these cannot get at the account. */
const LOCKED_OUT_MESSAGES: Record<string, string> = {
  458: 'vm_common:kpx.login.errorCodes.customerAccountIsNotActive',
  475: 'vm_common:kpx.login.errorCodes.customerAccountIsBlocked',
  486: 'vm_common:kpx.login.errorCodes.accountBlockedByCustomer',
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
  const { isOffered } = useLiveChatStore.getState();
  const own = code && entries[Number(code)];
  if (own) return own;

  const lockedOut = code && ownValue(LOCKED_OUT_MESSAGES, code);
  if (lockedOut) return isOffered ? withSupport(lockedOut, SUPPORT_LINK) : lockedOut;

  const common = code && ownValue(COMMON_MESSAGES, code);
  return (
    common || entries.default || (isOffered ? UNEXPECTED_ERROR_WITH_SUPPORT : UNEXPECTED_ERROR)
  );
}
