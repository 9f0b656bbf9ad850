import type { OddsSource } from '@/vocabulary';
import { keepIfSame } from '../records/keepUnchanged';
import { type FeedStatus, initialState, type OfferAction, type OfferState } from './state';

const getFeedKey = (providerId: string, subProviderId: string) => `${providerId}:${subProviderId}`;

export function setFeedStatuses(report: { feedStatuses: readonly FeedStatus[] }): OfferAction {
  return (state) => {
    const feedStatuses = new Map(state.bettable.feedStatuses);
    for (const status of report.feedStatuses) {
      feedStatuses.set(getFeedKey(status.source.providerId, status.source.subProviderId), status);
    }
    const down = [...feedStatuses.values()].filter(({ isOk }) => !isOk).map(({ source }) => source);
    return {
      ...state,
      bettable: { feedStatuses, downSources: keepIfSame(state.bettable.downSources, down) },
    };
  };
}

/** Forgets what the feeds have reported. @public */
export const clearState = (): OfferAction => (state) => ({
  ...state,
  bettable: initialState.bettable,
});

/** The feeds that are down; the same list for as long as they are the same. */
export const bettableFeedSelector = (state: OfferState) => state.bettable.downSources;

/** Whether the feed is OK; nothing for one that was never reported. */
export function bettableFeedByIdSelector(
  state: OfferState,
  providerId: string,
  subProviderId: string,
) {
  return state.bettable.feedStatuses.get(getFeedKey(providerId, subProviderId))?.isOk;
}

export function isDownFeedSource(
  downSources: readonly OddsSource[],
  source: OddsSource | null | undefined,
): boolean {
  return downSources.some(
    (down) => down.providerId === source?.providerId && down.subProviderId === source.subProviderId,
  );
}
