import { useRef, useState } from 'react';
import { useCloseModal, useReadIsModalOpen, type ModalButton } from '@/kit/modals';
import { captureException } from '@/kit/reporting';
import { Button, type PressEvent } from '@/kit/ui';

/** Does its work, then closes its own modal. After a failure the modal stays. */
export function ModalActionButton({ onPress, disableClosing, loading, ...button }: ModalButton) {
  const close = useCloseModal();
  const isOpen = useReadIsModalOpen();
  const [isWorking, setIsWorking] = useState(false);
  // A second press can arrive before the spinner has rendered.
  const isTaken = useRef(false);

  function finish() {
    if (!disableClosing) close();
  }

  async function finishAfter(work: Promise<unknown>) {
    isTaken.current = true;
    setIsWorking(true);
    await work.then(finish, (error) => captureException(error, { tags: { type: '[modal]' } }));
    isTaken.current = false;
    setIsWorking(false);
  }

  function press(event: PressEvent) {
    if (isTaken.current || !isOpen()) return;
    const work = onPress?.(event, close);
    if (work instanceof Promise) void finishAfter(work);
    else finish();
  }

  return <Button size="big" {...button} loading={loading || isWorking} onPress={press} />;
}
