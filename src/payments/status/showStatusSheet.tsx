import { Dimensions } from 'react-native';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getMoneyRequest, isNews } from '@/app/money';
import { openModal, useCloseModal } from '@/kit/modals';
import { BreakpointsQuery } from '@/kit/responsive';
import { Modal } from '@/ui/modal';
import { PaymentStatusView, type StatusLook } from './PaymentStatusView';
import { dismissPayment, type PaymentView } from './paymentView';

/**
 * Tells how a payment stands wherever the customer is by now. False if it does not: there is nothing
 * to tell, or the window is wide, where the payment's screen has room for a panel.
 */
export function showStatusSheet(view: PaymentView): boolean {
  const look = view.getLook(getMoneyRequest(view.key));
  const isNarrow = BreakpointsQuery.isMobile(Dimensions.get('window').width);
  // Whoever is just being signed out has no sheets.
  if (!look || !isNarrow || !isSignedInSelector(useAuthStore.getState())) return false;
  openModal(view.modalKey, <StatusSheet view={view} look={look} />);
  return true;
}

function StatusSheet({ view, look }: { view: PaymentView; look: StatusLook }) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();

  function dismiss() {
    close();
    dismissPayment(view);
  }

  /** Pressed to leave the form, it must not put away an answer that has just come. */
  function takeBackKey() {
    if (!isNews(getMoneyRequest(view.key))) dismiss();
  }

  return (
    <Modal
      header={t(view.title)}
      contentClassName="px-2 pb-8"
      content={<PaymentStatusView look={look} />}
      onClose={dismiss}
      onBackKey={takeBackKey}
    />
  );
}
