import { type ModalButton, useCloseModal } from '@/kit/modals';
import { Modal } from '@/ui/modal';
import { useIsArmed } from '../useIsArmed';

interface Props {
  header: string;
  content: string;
  /** Closes the modal unless it has an `onPress` of its own. */
  no: Omit<ModalButton, 'onPress'> & { onPress?: () => void };
  yes: ModalButton;
}

/** It has no close control: the customer leaves by one of the two answers. The back key says no. */
export function QuestionModal({ header, content, no, yes }: Props) {
  const isArmed = useIsArmed();
  const close = useCloseModal();
  const size = { className: 'px-2', textClassName: 'text-lg' };

  return (
    <Modal
      header={header}
      content={content}
      isClosable={false}
      onBackKey={no.onPress ?? close}
      actionsClassName="flex-row gap-2"
      actionButtons={[
        { variant: 'outline', ...size, ...no, disableClosing: no.onPress !== undefined },
        { variant: 'success', ...size, ...yes, disabled: yes.disabled || !isArmed },
      ]}
    />
  );
}
