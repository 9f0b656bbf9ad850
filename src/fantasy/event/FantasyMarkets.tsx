import { EventMarkets } from '@/markets';
import type { EventID } from '@/vocabulary';
import { useSecondsToStart } from './useSecondsToStart';

/** The betting ends with the countdown, also when the feed says so a moment later. */
export function FantasyMarkets(props: { eventId: EventID; sportId?: string }) {
  const isClosed = useSecondsToStart() === 0;
  return <EventMarkets {...props} isClosed={isClosed} scrollEnabled={false} />;
}
