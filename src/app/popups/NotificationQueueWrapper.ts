import { useEffect, type ReactNode } from 'react';
import { canShowNotificationByIdSelector, useNotificationQueueStore } from './store';

/** Queues a pop-up while mounted, and mounts its children only when it is that pop-up's turn. */
export function NotificationQueueWrapper({ id, children }: { id: string; children: ReactNode }) {
  useEffect(() => {
    const { register, unregister } = useNotificationQueueStore.getState();
    register(id);
    return () => unregister(id);
  }, [id]);

  return useNotificationQueueStore(canShowNotificationByIdSelector(id)) ? children : null;
}
