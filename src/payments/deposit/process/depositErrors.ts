import type { ErrorCodes, ErrorEntry } from '@/app/account';
import { DATE_FORMATS, formatDayAndTime } from '@/app/format';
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

/** Why a deposit was refused; a reached limit with the moment from which it counts anew. */
export const getDepositErrorCodes: ErrorCodes = () => {
  const now = new Date();
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];

  function reachedLimit(text: string, renewal: Date): ErrorEntry {
    const reader = { language: getLanguage(), now: now.getTime(), t: translate };
    const date = formatDayAndTime(renewal, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM, reader);
    const link = toLimits('vm_common:account.limits.deposit.snackbarAction.changeLimits');
    return [translate(text, { date }), { links: { 0: link } }];
  }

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
    1020: reachedLimit(
      'vm_common:account.limits.deposit.snackbarMessages.dailyReached',
      new Date(year, month, day + 1),
    ),
    1022: reachedLimit(
      'vm_common:account.limits.deposit.snackbarMessages.monthlyReached',
      new Date(year, month + 1, 1),
    ),
  };
};
