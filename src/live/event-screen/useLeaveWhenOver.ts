import { useEffect, useRef } from 'react';
import { useFocusEffect } from '@/kit/focus';
import type { EventID } from '@/vocabulary';

/**
 * Leaves when the event closes, or goes from the offer after it was seen. Going back closes the
 * screen in front, so it waits for the focus, and happens once.
 */
export function useLeaveWhenOver(
  eventId: EventID,
  event: { isClose: boolean } | null,
  leave: () => void,
) {
  const visit = useRef({ eventId, wasSeen: false, hasLeft: false });
  const isPresent = event !== null;
  const isOpen = isPresent && !event.isClose;

  useEffect(() => {
    if (visit.current.eventId !== eventId)
      visit.current = { eventId, wasSeen: false, hasLeft: false };
    if (isPresent) visit.current.wasSeen = true;
  }, [eventId, isPresent]);

  useFocusEffect(() => {
    if (isOpen || !visit.current.wasSeen || visit.current.hasLeft) return;
    visit.current.hasLeft = true;
    leave();
  }, [eventId, isPresent, isOpen, leave]);
}
