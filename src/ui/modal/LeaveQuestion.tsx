import { type ModalConfig, useCloseModal } from '@/kit/modals';
import { useSystemBackHandler } from '@/kit/useSystemBackHandler';
import { Modal } from './Modal';

type Props = Omit<ModalConfig, 'isClosable' | 'onClose'> & { onStay: () => void };

/** Asks before a guarded screen is left (`useGuard`). The back key answers "stay". */
export function LeaveQuestion({ onStay, ...question }: Props) {
  const close = useCloseModal();
  useSystemBackHandler({
    callback: () => {
      onStay();
      close();
    },
  });
  return <Modal {...question} isClosable={false} />;
}
