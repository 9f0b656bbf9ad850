import { translate } from '@/app/i18n';
import { showToast } from '@/kit/toasts';
import type { StatusLook } from './PaymentStatusView';

/** For a success that must not interrupt what the customer is doing by now. */
export function showSuccessToast({ title, subtitle }: StatusLook) {
  showToast.success(translate(subtitle), { title: translate(title) });
}
