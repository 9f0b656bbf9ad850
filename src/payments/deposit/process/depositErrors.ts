/*
 * Ties the platform's refusal codes to what the customer reads: a translation key alone, or a text
 * paired with links placed in the message. The table is built anew on each call, so the date, the
 * language and the offer of live chat are those of the moment of the failure. Callers therefore
 * hand over the function itself, not a table made earlier.
 */
import type { ErrorCodes } from '@/app/account';
import { DATE_FORMATS, formatDate } from '@/app/format';
import { getLanguage, translate } from '@/app/i18n';
import { useLiveChatStore } from '@/app/liveChat';
import { SETTINGS_ROUTES } from '@/app/routes';
import type { ToastLink } from '@/kit/toasts';
import { openLiveChatWithLoading } from '@/support';

const toSupport: ToastLink = {
  text: 'vm_core:core.customerSupportLink',
  action: { callback: openLiveChatWithLoading, showLoading: true },
  hideOnPress: true,
};

const toLimits = (text: string): ToastLink => ({
  text,
  href: SETTINGS_ROUTES.LIMITS.path,
  hideOnPress: true,
});

const changeLimits = {
  links: { 0: toLimits('vm_common:account.limits.deposit.snackbarAction.changeLimits') },
};

/** Why a deposit was refused; a reached limit with the moment from which it counts anew. */
export const getDepositErrorCodes: ErrorCodes = () => {
  const now = new Date();
  // Month 12 rolls over into the next year: on 31 December 2024 getMonth() gives 11, and the
  // result is 1 January 2025. With the day fixed at 1, a long month cannot spill past a shorter
  // one.
  const nextMonth = new Date(now.getFullYear(), now.getMonth() + 1, 1);
  const date = formatDate(nextMonth, DATE_FORMATS.FORMAT_DAY_IN_SENTENCE, getLanguage());

  return {
    43: 'vm_common:account.limits.deposit.snackbarMessages.trialExpiredAccount',
    57: useLiveChatStore.getState().isOffered
      ? [
          'vm_common:account.limits.deposit.snackbarMessages.restriction',
          { links: { 0: toSupport } },
        ]
      : 'vm_common:account.limits.deposit.snackbarMessages.restrictionAlone',
    65: [
      'vm_common:account.limits.deposit.snackbarMessages.noLimits',
      { links: { 0: toLimits('vm_common:account.limits.deposit.snackbarAction.setLimits') } },
    ],
    1020: ['vm_common:account.limits.deposit.snackbarMessages.dailyReached', changeLimits],
    1022: [
      translate('vm_common:account.limits.deposit.snackbarMessages.monthlyReached', { date }),
      changeLimits,
    ],
  };
};
