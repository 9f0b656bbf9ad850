import { useFocusEffect } from '@/kit/focus';
import { createStore } from '@/kit/state';

const useShownEvent = createStore<{ eventId?: string }>(() => ({}));

/** The event whose screen has the focus: the calculation asks what can join its bet builder. */
export const useBetSlipParams = () => useShownEvent((state) => state.eventId);

/** For the event screens: names their event to the slip while they have the focus. */
export function useSetBetSlipParams(eventId: string) {
  useFocusEffect(() => {
    useShownEvent.setState({ eventId });
    // The next screen may have named its own event already, which must stay.
    return () =>
      useShownEvent.setState((shown) =>
        shown.eventId === eventId ? { eventId: undefined } : shown,
      );
  }, [eventId]);
}
