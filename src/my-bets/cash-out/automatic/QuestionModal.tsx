import type { ModalButton } from '@/kit/modals';
import { Modal } from '@/ui/modal';
import { useIsArmed } from '../useIsArmed';

interface Props {
  header: string;
  content: string;
  no: ModalButton;
  yes: ModalButton;
}

/** It has no close control: the customer leaves by one of the two answers. */
export function QuestionModal({ header, content, no, yes }: Props) {
  const isArmed = useIsArmed();
  const size = { className: 'px-2', textClassName: 'text-lg' };

  return (
    <Modal
      header={header}
      content={content}
      isClosable={false}
      actionsClassName="flex-row gap-2"
      actionButtons={[
        { variant: 'outline', ...size, ...no },
        { variant: 'success', ...size, ...yes, disabled: yes.disabled || !isArmed },
      ]}
    />
  );
}
