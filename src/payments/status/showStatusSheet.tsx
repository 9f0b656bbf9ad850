import { Dimensions } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal, useCloseModal } from '@/kit/modals';
import { BreakpointsQuery } from '@/kit/responsive';
import { Modal } from '@/ui/modal';
import { PaymentStatusView, type StatusLook } from './PaymentStatusView';

interface Sheet {
  /** A translation key. */
  title: string;
  look: StatusLook;
  /** The customer has seen it. */
  onDismiss?: () => void;
}

/**
 * Tells how a payment stands wherever the customer is by now. On a wide window it does nothing: the
 * payment's screen has room for a panel there.
 */
export function showStatusSheet(key: 'depositStatus' | 'WithdrawalStatus', sheet: Sheet) {
  if (BreakpointsQuery.isMobile(Dimensions.get('window').width))
    openModal(key, <StatusSheet {...sheet} />);
}

function StatusSheet({ title, look, onDismiss }: Sheet) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();

  function dismiss() {
    onDismiss?.();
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
