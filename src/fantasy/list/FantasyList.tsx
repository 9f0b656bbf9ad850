/*
 * Shows the match-ups that pass the filters as a virtual list. The list takes only event ids from
 * the fantasy store, and each card looks up its own event, so a new price does not have to pass
 * through the list. When no id is left, the empty component tells waiting from a truly empty
 * result, and an empty result from one that the filters emptied.
 */
import type { ReactElement } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { fantasyTestProps } from '@/app/testIds';
import { NoEventsView } from '@/event-items';
import { useMinute } from '@/kit/clock';
import { useAnnouncement } from '@/kit/hooks';
import { KEYBOARD_SCROLLABLE, VirtualList } from '@/kit/lists';
import { reconnect } from '@/kit/network';
import { Box } from '@/kit/ui';
import { SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';
import { useOfferAction } from '@/ui/status';
import type { EventID } from '@/vocabulary';
import { fantasyHasFiltersSelector, fantasyIdsSelector } from '../feed/selectors';
import { useFantasyStore, useFantasyStoreWithEq } from '../feed/store';
import { CARD_GAP, CARD_HEIGHT, FantasyListItem } from './FantasyListItem';

const SKELETON_COUNT = 3;

/** The filtered match-ups. It is the page: what stands above them comes as `header`. */
export function FantasyList({ header }: { header?: ReactElement }) {
  // The time is an input of the selector, so the ids are worked out again for a new minute even if
  // the feed has sent nothing.
  const minute = useMinute();
  const eventIds = useFantasyStoreWithEq(fantasyIdsSelector(new Date(minute)));

  return (
    <VirtualList
      {...KEYBOARD_SCROLLABLE}
      testID={fantasyTestProps.fantasyPopularList}
      data={eventIds}
      keyExtractor={String}
      renderItem={renderCard}
      estimatedItemHeight={CARD_HEIGHT + CARD_GAP}
      initialNumToRender={5}
      // A card or a price takes the first tap also while the search's keyboard is up.
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={NoMatches}
      // The slip's banner lies over the end.
      contentContainerClassName="px-2 pb-16"
    />
  );
}

/**
 * Defined once outside the component, so the list gets the same function on each render.
 */
const renderCard = ({ item }: { item: EventID }) => <FantasyListItem eventId={item} />;

function NoMatches() {
  // An empty list of ids has two meanings, and this flag separates them: false while no list has
  // come, true once one has, even one without items.
  const hasList = useFantasyStore((state) => state.hasList);
  // `isEmptyData` is fixed because this component stands only where there are no rows. While
  // loading, the wrapper shows the skeleton and later a failure with a retry, which reconnects. A
  // late answer sets `hasList` and ends either state.
  return (
    <SkeletonWrapper
      isLoading={!hasList}
      isEmptyData
      onRetry={reconnect}
      layoutSkeleton={
        <Box testID={fantasyTestProps.fantasyPopularListSkeleton} className="gap-2">
          {Array.from({ length: SKELETON_COUNT }, (_, index) => (
            <SkeletonLoader key={index} height={CARD_HEIGHT} />
          ))}
        </Box>
      }
      fallback={<EmptyView />}
    />
  );
}

function EmptyView() {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  const hasFilters = useFantasyStore(fantasyHasFiltersSelector);
  // One stem serves two texts: `noEvents` gives the title, and `noEventsDescription` the
  // description. A new stem needs both translations.
  const title = hasFilters ? 'noFilteredEventsAvailable' : 'noEvents';
  // Whoever types does not see the cards go.
  useAnnouncement(hasFilters ? t(`sb_sports:${title}`) : undefined);
  // The way to the offer is given only when no filter is set. With filters the list may be empty
  // just because of them.
  return (
    <NoEventsView
      testID={hasFilters ? 'no-filtered-data-fantasy' : 'no-data-fantasy'}
      name="NoEvents"
      title={t(`sb_sports:${title}`)}
      description={t(`sb_sports:${title}Description`)}
      action={hasFilters ? undefined : seeOffer}
    />
  );
}
