import type { EventID } from '@/vocabulary';
import { getCompetitionPath } from '../../records/fixture';
import { eventItemSelector } from '../../store/eventSelectors';
import type { OfferState } from '../../store/state';
import { getOpenEventList } from '../questions/eventLists';

/**
 * The prematch events under a path that the path's whole list does not name: they have started or
 * left. A screen out of focus may still hold them, and the list would show them at their old prices.
 */
export function outdatedEventIds(state: OfferState, path: string, listedIds: readonly EventID[]) {
  const { events, details } = state.subscriptions;
  const withdrawnLists = Object.entries(events).filter(([subId]) => !getOpenEventList(subId));
  const listed = new Set(listedIds);
  return [...withdrawnLists, ...Object.entries(details)]
    .flatMap(([, { eventIds }]) => eventIds)
    .filter((id) => {
      const fixture = eventItemSelector(state, id)?.event.fixture;
      return (
        !listed.has(id) &&
        !fixture?.isLive &&
        `${getCompetitionPath(fixture)}/`.startsWith(`${path}/`)
      );
    });
}
