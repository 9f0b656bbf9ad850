import { EventItem } from '@/event-items';
import {
  sportHierarchyCounterSelector,
  sportHierarchyIsPathsEmptySelector,
  useSportHierarchyStore,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { useMinute } from '@/kit/clock';
import { createRequiredContext } from '@/kit/hooks';
import { reconnect } from '@/kit/network';
import { prematchEventsIdsSelector, useAppSelector } from '@/offer/store';
import { NoEvents, NoLive } from '@/ui/icons';
import { SkeletonWrapper } from '@/ui/skeleton';
import { FILTER_TIME_IDS } from '@/vocabulary';
import { PrematchEmpty } from '../list/PrematchLoader';
import { usePrematchParams } from '../list/PrematchParamsProvider';
import { usePrematchIsPrematchTab } from './PrematchCompetitionsTabsProvider';
import { useCompetition } from './useCompetition';

/** More than a phone's screen holds. */
const MAX_SKELETONS = 10;

const NO_EVENTS = {
  testID: 'noResultsView',
  title: 'sb_sports:noEvents',
  description: 'sb_sports:noEventsDescription',
  Icon: NoLive,
  leadsToOffer: true,
};

const NO_FILTERED_EVENTS = {
  testID: 'noFilteredEventsView',
  title: 'sb_sports:noFilteredEventsAvailable',
  description: 'sb_sports:noFilteredEventsAvailableDescription',
  Icon: NoEvents,
};

const [CompetitionAnswerContext, useCompetitionAnswer] = createRequiredContext<{
  hasAnswer: boolean;
}>('CompetitionAnswerContext');
export { CompetitionAnswerContext, useCompetitionAnswer };

/** In place of the events: skeletons until their answer, the empty view also when the filter hides all. */
export function PrematchCompetitionsLoader() {
  const { competitionId } = useCompetition();
  const { hasAnswer } = useCompetitionAnswer();
  // The events are found by the competition's id. Until the dictionary of names has come, only the
  // tree knows it.
  const isTreeLoading = useSportHierarchyStoreWithEq(
    sportHierarchyIsPathsEmptySelector(usePrematchParams().shown.categoryPath, 'prematch'),
  ).isLoading;
  const minute = useMinute();
  const hasEvents = useAppSelector(
    (offer) =>
      prematchEventsIdsSelector(offer, competitionId, FILTER_TIME_IDS.ALL, new Date(minute))
        .length > 0,
  );
  const isFiltered = usePrematchIsPrematchTab() && hasEvents;

  return (
    <SkeletonWrapper
      key={competitionId}
      isLoading={!hasAnswer || (!competitionId && isTreeLoading)}
      isEmptyData
      onRetry={reconnect}
      fallback={<PrematchEmpty {...(isFiltered ? NO_FILTERED_EVENTS : NO_EVENTS)} />}
      layoutSkeleton={<EventSkeletons />}
    />
  );
}

function EventSkeletons() {
  const { categoryPath, competitionPath } = usePrematchParams().shown;
  const count = useSportHierarchyStore(
    sportHierarchyCounterSelector(categoryPath, 'prematch', competitionPath),
  );
  // Before the tree has come, as on a bad line, the count is 0.
  return Array.from({ length: Math.min(count || MAX_SKELETONS, MAX_SKELETONS) }, (_, index) => (
    <EventItem.DesktopSkeleton key={index} />
  ));
}
