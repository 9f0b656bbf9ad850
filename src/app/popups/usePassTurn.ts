import { useEffect } from 'react';
import { useNotificationQueueStore } from './store';

/**
 * For a pop-up that is done: hands over to the next one whenever the turn is its own. A pop-up
 * that joins can bring the turn back before this one has unmounted, so once would not be enough.
 */
export function usePassTurn(id: string, isDone: boolean): void {
  const queue = useNotificationQueueStore((state) => state.queue);

  useEffect(() => {
    const { currentNotificationId, markShown } = useNotificationQueueStore.getState();
    if (isDone && currentNotificationId === id) markShown(id);
  }, [id, isDone, queue]);
}
