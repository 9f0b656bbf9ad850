/*
 * Turns a guard on leaving into a modal with two answers. When the guard becomes active on a
 * focused screen, the effect opens the modal; "stay" rejects the guard, while "leave" runs the
 * caller's hook and then accepts it.
 */
import { useFocusEffect } from '@/kit/focus';
import { useLatest } from '@/kit/hooks';
import { type ModalButton, openModal, useCloseModal } from '@/kit/modals';
import { useGuard } from '@/kit/useGuard';
import { Modal } from './Modal';

type Answer = Omit<ModalButton, 'onPress'>;

interface LeaveQuestion {
  header: string;
  content: string;
  stay: Answer;
  leave: Answer;
  /** Runs just before the screen is left. */
  onLeave?: () => void;
}

/** While `enabled`, asks before the caller's screen is left. */
export function useLeaveQuestion(enabled: boolean, modalKey: string, question: LeaveQuestion) {
  const { active, accept, reject } = useGuard({ enabled });
  const latest = useLatest(question);

  // The question is read through a ref, so a caller may build it anew in each render without
  // running this effect again. Its texts are therefore fixed when the modal opens, but onLeave is
  // looked up at the press.
  useFocusEffect(() => {
    if (!active) return undefined;
    const leave = () => {
      latest.current.onLeave?.();
      accept();
    };
    return openModal(
      modalKey,
      <LeaveModal question={latest.current} onStay={reject} onLeave={leave} />,
    );
  }, [active, accept, reject, latest, modalKey]);
}

interface LeaveModalProps {
  question: LeaveQuestion;
  onStay: () => void;
  onLeave: () => void;
}

/** The back key answers "stay". */
function LeaveModal({ question, onStay, onLeave }: LeaveModalProps) {
  const close = useCloseModal();
  return (
    <Modal
      header={question.header}
      content={question.content}
      actionButtons={[
        { ...question.stay, onPress: onStay },
        { ...question.leave, onPress: onLeave },
      ]}
      isClosable={false}
      onBackKey={() => {
        onStay();
        close();
      }}
    />
  );
}
