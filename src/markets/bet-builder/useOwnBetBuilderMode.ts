import { useEffect, useMemo } from 'react';
import { isBetBuilderActiveSelector, useBetBuilderStore } from '@/betslip/model';
import { useFocusEffect } from '@/kit/focus';
import type { EventID } from '@/vocabulary';

/** For each event, the visit whose mode the store holds: the one that had the focus last. */
const holders = new Map<EventID, object>();

/**
 * Whether the event's markets are in bet-builder mode. The store has one switch for an event, and
 * two tabs can show the same event: each screen finds the switch as it left it, and turns it off
 * when it unmounts, unless the other has taken over. `modeAtStart` is for a screen that has no bet
 * builder; others start as the pressed card has set the switch.
 */
export function useOwnBetBuilderMode(eventId: EventID, modeAtStart?: boolean): boolean {
  const visit = useMemo(() => createVisit(eventId, modeAtStart), [eventId, modeAtStart]);
  useFocusEffect(() => visit.focus(), [visit]);
  useEffect(() => visit.end, [visit]);
  return useBetBuilderStore(isBetBuilderActiveSelector(eventId));
}

function createVisit(eventId: EventID, modeAtStart: boolean | undefined) {
  const setMode = (isOn: boolean) => useBetBuilderStore.getState().setIsActive(eventId, isOn);
  let modeAtBlur = modeAtStart;

  const visit = {
    focus() {
      if (modeAtBlur !== undefined && holders.get(eventId) !== visit) setMode(modeAtBlur);
      holders.set(eventId, visit);
      return () => {
        modeAtBlur = isBetBuilderActiveSelector(eventId)(useBetBuilderStore.getState());
      };
    },
    end() {
      // What replaces this screen, at a refresh or at the kick-off, mounts right after, and keeps the mode.
      queueMicrotask(() => {
        if (holders.get(eventId) !== visit) return;
        holders.delete(eventId);
        setMode(false);
      });
    },
  };
  return visit;
}
