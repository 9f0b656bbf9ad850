import { Dimensions } from 'react-native';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { forgetMoneyRequest, getMoneyRequest } from '@/app/money';
import { openModal, useCloseModal } from '@/kit/modals';
import { BreakpointsQuery } from '@/kit/responsive';
import { Modal } from '@/ui/modal';
import { PaymentStatusView, type StatusLook } from './PaymentStatusView';
import type { PaymentView } from './paymentView';

/**
 * Tells how a payment stands wherever the customer is by now. On a wide window it does nothing: the
 * payment's screen has room for a panel there.
 */
export function showStatusSheet({ key, modalKey, title, getLook }: PaymentView) {
  const look = getLook(getMoneyRequest(key));
  const isNarrow = BreakpointsQuery.isMobile(Dimensions.get('window').width);
  if (!look || !isNarrow || !isSignedInSelector(useAuthStore.getState())) return;

  const onDismiss = () => forgetMoneyRequest(key);
  openModal(modalKey, <StatusSheet title={title} look={look} onDismiss={onDismiss} />);
}

interface SheetProps {
  title: string;
  look: StatusLook;
  /** The customer has seen it. */
  onDismiss: () => void;
}

function StatusSheet({ title, look, onDismiss }: SheetProps) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();

  function dismiss() {
    onDismiss();
    close();
  }

  return (
    <Modal
      header={t(title)}
      contentClassName="px-2 pb-8"
      content={<PaymentStatusView look={look} />}
      onClose={dismiss}
    />
  );
}
