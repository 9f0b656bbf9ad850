/*
 * Puts a competition's screen together from nested providers and one list. Parameters come first,
 * then the answer to the request for events, then the tabs, and the list at the centre reads all
 * three. Its rows are plain keys: the bar, a loader or event ids, and the active tab decides both
 * which ids are selected and how each is drawn.
 */
import type { ReactNode } from 'react';
import { EventItemListItem } from '@/event-items';
import { SportHierarchySubscriptionProvider } from '@/hierarchy';
import { useMinute } from '@/kit/clock';
import { EventMarkets, hasOutrightOfferSelector } from '@/markets';
import { useEvents } from '@/offer/legacy-socket';
import { outrightItemsSelector, prematchEventsIdsSelector, useAppSelector } from '@/offer/store';
import { useTheme } from '@/ui/theme';
import { type EventID, PREMATCH_EVENT_ITEM_MIN_HEIGHT } from '@/vocabulary';
import { listKeys, LOADING_KEY } from '../list/listKeys';
import { PrematchBreadcrumb } from '../list/PrematchBreadcrumb';
import { EVENT_ROWS, PrematchListProvider } from '../list/PrematchListProvider';
import {
  PrematchParamsProvider,
  type PrematchScreenProps,
  usePrematchParams,
} from '../list/PrematchParamsProvider';
import { SportTabEffect } from '../list/SportTabEffect';
import { PrematchCompetitionsBar } from './PrematchCompetitionsBar';
import {
  CompetitionAnswerContext,
  PrematchCompetitionsLoader,
  useCompetitionAnswer,
} from './PrematchCompetitionsLoader';
import { PrematchCompetitionsModal } from './PrematchCompetitionsModal';
import {
  PrematchCompetitionsTabsProvider,
  usePrematchIsPrematchTab,
} from './PrematchCompetitionsTabsProvider';
import { useCompetition, useCompetitionFilter } from './useCompetition';

/** One competition: its coming events, and its outrights on a second tab. */
export function PrematchCompetitionsScreen({ route, mode }: PrematchScreenProps) {
  // The order of nesting matters: the feed and the tabs provider both read the parameters, and the
  // list needs the answer and the active tab from the two around it.
  return (
    <PrematchParamsProvider {...route.params} mode={mode}>
      <SportTabEffect />
      <PrematchCompetitionsFeed>
        <PrematchCompetitionsTabsProvider>
          <PrematchCompetitions />
        </PrematchCompetitionsTabsProvider>
      </PrematchCompetitionsFeed>
    </PrematchParamsProvider>
  );
}

/** Asks for the events, and for the category, whose counters decide the tabs. */
function PrematchCompetitionsFeed({ children }: { children: ReactNode }) {
  // The request is made above the tabs, so changing the tab does not unmount it, and both tabs
  // share one `hasAnswer`.
  const { categoryPath, competitionPath } = usePrematchParams();
  return (
    <CompetitionAnswerContext value={useEvents(competitionPath, false)}>
      <SportHierarchySubscriptionProvider path={categoryPath} />
      {children}
    </CompetitionAnswerContext>
  );
}

function PrematchCompetitions() {
  const { competitionId } = useCompetition();
  const { hasAnswer } = useCompetitionAnswer();
  const filter = useCompetitionFilter();
  const isPrematchTab = usePrematchIsPrematchTab();
  const { boxScale } = useTheme().theme;
  const minute = useMinute();
  // Events are narrowed by the time filter, counted from the current minute, so the choice moves
  // on with the clock without new data. Outrights ignore the filter, but those without an offer
  // are left out: of three ids with one lacking an offer, two remain.
  const eventIds = useAppSelector((offer) =>
    isPrematchTab
      ? prematchEventsIdsSelector(offer, competitionId, filter, new Date(minute))
      : outrightItemsSelector(offer, competitionId).filter((id) =>
          hasOutrightOfferSelector(offer, id),
        ),
  );

  return (
    <PrematchListProvider
      testID="prematch-competition"
      {...(isPrematchTab && EVENT_ROWS)}
      // The bar counts as a row of that height. It differs a little, but this only decides which
      // rows are mounted, and the bar always is.
      itemHeight={isPrematchTab ? PREMATCH_EVENT_ITEM_MIN_HEIGHT * boxScale : undefined}
      // Other screens may know some of the events, which would look like the whole competition.
      data={listKeys({ BAR: true }, hasAnswer ? eventIds : [])}
      Row={PrematchCompetitionsRender}
      header={
        <PrematchBreadcrumb>
          <PrematchCompetitionsModal />
        </PrematchBreadcrumb>
      }
    />
  );
}

/**
 * The two fixed keys are tested first, since whatever is left is taken for an event id. The ids
 * carry no kind of their own, so the active tab tells whether one is a match or an outright.
 */
function PrematchCompetitionsRender({ item }: { item: string }) {
  const isPrematchTab = usePrematchIsPrematchTab();
  if (item === 'BAR') return <PrematchCompetitionsBar />;
  if (item === LOADING_KEY) return <PrematchCompetitionsLoader />;
  return isPrematchTab ? <EventItemListItem eventId={item} /> : <Outright eventId={item} />;
}

/**
 * An outright is itself an event, shown by its markets. Their own scrolling is off because the row
 * already lies in the scrolling list.
 */
function Outright({ eventId }: { eventId: EventID }) {
  const { sportId } = useCompetition();
  return (
    <EventMarkets
      eventId={eventId}
      sportId={sportId}
      isOutrightList
      showFilters={false}
      scrollEnabled={false}
    />
  );
}
