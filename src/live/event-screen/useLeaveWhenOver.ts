import { useEffect, useRef } from 'react';
import { useFocusEffect } from '@/kit/focus';
import type { EventID } from '@/vocabulary';

/**
 * Leaves the screen when an event that it has shown is over, but not when an answer is merely late.
 * Going back closes the screen in front, so this waits for the focus, and happens once.
 */
export function useLeaveWhenOver(
  eventId: EventID,
  { isKnown, isClosed }: { isKnown: boolean; isClosed: boolean },
  leave: () => void,
) {
  const visit = useRef({ eventId, wasSeen: false, hasLeft: false });

  useEffect(() => {
    if (visit.current.eventId !== eventId)
      visit.current = { eventId, wasSeen: false, hasLeft: false };
    if (isKnown) visit.current.wasSeen = true;
  }, [eventId, isKnown]);

  useFocusEffect(() => {
    if (!isClosed || !visit.current.wasSeen || visit.current.hasLeft) return;
    visit.current.hasLeft = true;
    leave();
  }, [eventId, isKnown, isClosed, leave]);
}
