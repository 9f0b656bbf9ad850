import { useEffect, useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { generateUUID4 } from '@/platform/uuid';
import { NUMBER_OF_EVENTS_DISPLAYED } from '@/vocabulary';
import { useNotificationWebSocket } from '../context';
import { askEventList, forgetEventList } from './eventLists';

/**
 * Keeps the events under a path of the sport tree live while the caller's screen has focus. Says
 * whether the server has answered: an empty list leaves no trace in the store.
 */
export function useEvents(path: string | null | undefined, live: boolean) {
  const { webSocket } = useNotificationWebSocket();
  // One id through every focus and reconnection, so that each answer replaces the one before.
  const [list, setList] = useState(() => ({ subId: generateUUID4(), path, live }));
  if (list.path !== path || list.live !== live) setList({ subId: generateUUID4(), path, live });
  const [answeredList, setAnsweredList] = useState<typeof list>();

  useFocusEffect(() => {
    if (!webSocket || !list.path) return undefined;
    return askEventList(webSocket, {
      ...list,
      path: list.path,
      size: NUMBER_OF_EVENTS_DISPLAYED.ALL,
      onAnswer: () => setAnsweredList(list),
    });
  }, [webSocket, list]);

  useEffect(() => () => forgetEventList(list), [list]);

  return { hasAnswer: answeredList === list };
}
