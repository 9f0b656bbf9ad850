import { isAxiosError } from 'axios';
import { ownValue } from '@/kit/data';
import type { ToastOptions } from '@/kit/toasts';
import { translate } from '../i18n';
import { useLiveChatStore } from '../liveChat';

type Options = Pick<ToastOptions, 'links' | 'duration'>;

/** A key or finished text, alone or with links. */
type Entry = string | readonly [string, Options];

/** A caller's texts by result code, made from the body of the refusal. */
export type ErrorCodes = (data: unknown) => {
  [code: number]: Entry | undefined;
  default?: Entry;
};

const SUPPORT_LINK = 'vm_common:account.userData.contactSupportButtonLabel';

/** The message with a link that opens the support chat. */
const withSupport = (message: string, text: string): Entry => [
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

interface Explanation {
  /** A finished text. */
  message: string;
  options?: Options;
  /** The text belongs to the failure's code. Otherwise it only says that something has failed. */
  hasReason: boolean;
}

/** What to tell the customer about a failure: the caller's own text before the common one. */
export function explainFailure(error: unknown, errorCodes?: ErrorCodes): Explanation | undefined {
  // The platform leaves out the description where it wants no message shown.
  if (!(error instanceof Error) || !error.message) return undefined;
  const refusal = isAxiosError<unknown>(error) ? error : undefined;
  const entries = errorCodes?.(refusal?.response?.data) ?? {};
  const code = refusal?.code;
  const reason = code && (entries[Number(code)] || getCommonEntry(code));
  const entry = reason || entries.default || getUnexpectedEntry();
  const [message, options] = typeof entry === 'string' ? [entry] : entry;
  return { message: translate(message), options, hasReason: Boolean(reason) };
}

function getCommonEntry(code: string): Entry | undefined {
  const lockedOut = ownValue(LOCKED_OUT_MESSAGES, code);
  if (!lockedOut) return ownValue(COMMON_MESSAGES, code);
  return isSupportOffered() ? withSupport(lockedOut, SUPPORT_LINK) : lockedOut;
}

const getUnexpectedEntry = () =>
  isSupportOffered() ? UNEXPECTED_ERROR_WITH_SUPPORT : UNEXPECTED_ERROR;

const isSupportOffered = () => useLiveChatStore.getState().isOffered;
