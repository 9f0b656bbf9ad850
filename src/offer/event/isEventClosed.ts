import {
  LIVE_EVENT_STATUSES_HIDDEN,
  LIVE_MARKET_STATUSES_HIDDEN,
  PRE_MATCH_EVENT_STATUSES_HIDDEN,
  PRE_MATCH_MARKETS_STATUSES_HIDDEN,
} from '@/vocabulary';
import type { EventRecord } from '../records/eventItem';

/** A suspension closes an event before its start, but is part of the game in a live one. */
export function isEventClosed({ fixture, matchInfo, markets }: EventRecord): boolean {
  const [hiddenStatuses, hiddenStates] = fixture?.isLive
    ? [LIVE_EVENT_STATUSES_HIDDEN, LIVE_MARKET_STATUSES_HIDDEN]
    : [PRE_MATCH_EVENT_STATUSES_HIDDEN, PRE_MATCH_MARKETS_STATUSES_HIDDEN];
  return (
    hiddenStatuses.has(matchInfo?.eventStatus) ||
    (markets.length > 0 && markets.every(({ state }) => hiddenStates.has(state)))
  );
}
