import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { type ModalButton, useCloseModal } from '@/kit/modals';
import { Modal } from '@/ui/modal';
import { QuestionContent } from './QuestionContent';
import { type RequestGuard, UNGUARDED } from './useRequestGuard';

/** It closes the modal unless it has an `onPress` of its own. */
type Answer = Omit<ModalButton, 'onPress'> & { onPress?: () => void };

interface Props {
  header: string;
  content: string;
  notice?: string;
  no: Answer;
  yes: Answer;
  /** Of the request that "yes" sends. */
  guard?: RequestGuard;
  /** Of a "yes" that rests at times (`useRest`). */
  hearing?: ViewProps;
  /** Stands under the text. */
  children?: ReactNode;
}

/** It has no close control: the customer leaves by one of the two answers. The back key says no. */
export function QuestionModal({
  header,
  content,
  notice,
  no,
  yes,
  guard = UNGUARDED,
  hearing,
  children,
}: Props) {
  const close = useCloseModal();
  const leave = guard.leaveBy(no.onPress ?? close);
  const common = { className: 'px-2', textClassName: 'text-lg', disableClosing: true };

  return (
    <Modal
      header={header}
      content={
        <QuestionContent text={content} notice={guard.notice ?? notice}>
          {children}
        </QuestionContent>
      }
      isClosable={false}
      onBackKey={leave}
      actionsClassName="flex-row gap-2"
      actionsProps={hearing}
      actionButtons={[
        {
          variant: 'outline',
          ...common,
          ...no,
          disabled: guard.isHeld,
          onPress: leave,
          children: guard.leaveLabel ?? no.children,
        },
        {
          variant: 'success',
          ...common,
          ...yes,
          loading: guard.isRunning,
          onPress: guard.answerBy(yes.onPress ?? close),
        },
      ]}
    />
  );
}
