import { EventItem } from '@/event-items';
import { sportHierarchyCounterSelector, useSportHierarchyStore } from '@/hierarchy';
import { prematchEventsIsLoadingSelector, useAppSelector } from '@/offer/store';
import { NoEvents, NoLive } from '@/ui/icons';
import { SkeletonWrapper } from '@/ui/skeleton';
import { FILTER_TIME_IDS } from '@/vocabulary';
import { PrematchEmpty } from '../list/PrematchLoader';
import { usePrematchParams } from '../list/PrematchParamsProvider';
import { useCompetition, useCompetitionFilter } from './useCompetition';

const TIMEOUT_MS = 5000;
/** More than a phone's screen holds. */
const MAX_SKELETONS = 10;

const NO_EVENTS = {
  testID: 'noResultsView',
  title: 'sb_sports:noEvents',
  description: 'sb_sports:noEventsDescription',
  Icon: NoLive,
};

const NO_FILTERED_EVENTS = {
  testID: 'noFilteredEventsView',
  title: 'sb_sports:noFilteredEventsAvailable',
  description: 'sb_sports:noFilteredEventsAvailableDescription',
  Icon: NoEvents,
};

/** In place of the events: skeletons while none has come, the empty view when the filter hides all. */
export function PrematchCompetitionsLoader() {
  const { competitionId } = useCompetition();
  const isLoading = useAppSelector((offer) =>
    prematchEventsIsLoadingSelector(offer, competitionId),
  );
  const empty = useCompetitionFilter() === FILTER_TIME_IDS.ALL ? NO_EVENTS : NO_FILTERED_EVENTS;

  return (
    <SkeletonWrapper
      key={competitionId}
      isLoading={isLoading}
      isEmptyData
      timeout={TIMEOUT_MS}
      fallback={<PrematchEmpty {...empty} />}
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
