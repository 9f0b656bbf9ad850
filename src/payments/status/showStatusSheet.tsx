import { Dimensions } from 'react-native';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getMoneyRequest } from '@/app/money';
import { openModal, useCloseModal } from '@/kit/modals';
import { BreakpointsQuery } from '@/kit/responsive';
import { Modal } from '@/ui/modal';
import { PaymentStatusView, type StatusLook } from './PaymentStatusView';
import { dismissPayment, type PaymentView } from './paymentView';
import { showSuccessToast } from './showSuccessToast';

/**
 * Tells how a payment stands wherever the customer is by now. On a wide window it does nothing: the
 * payment's screen has room for a panel there.
 */
export function showStatusSheet(view: PaymentView) {
  const look = view.getLook(getMoneyRequest(view.key));
  const isNarrow = BreakpointsQuery.isMobile(Dimensions.get('window').width);
  if (!look) return;
  // Whoever has been signed out meanwhile has no sheets. A failure has a toast of its own.
  if (!isSignedInSelector(useAuthStore.getState())) {
    if (look.type === 'success') showSuccessToast(look);
  } else if (isNarrow) openModal(view.modalKey, <StatusSheet view={view} look={look} />);
}

function StatusSheet({ view, look }: { view: PaymentView; look: StatusLook }) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();

  function dismiss() {
    close();
    dismissPayment(view);
  }

  return (
    <Modal
      header={t(view.title)}
      contentClassName="px-2 pb-8"
      content={<PaymentStatusView look={look} />}
      onClose={dismiss}
    />
  );
}
