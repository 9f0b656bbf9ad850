/*
 * Builds the scrolling page for a resolved sport: competition bar, stream, round tabs and the rows
 * of the active round. One hook supplies the tabs, the rows and the loading flag, and the nodes
 * from the screen above say which parts can be shown yet. Everything but the rows and the footer
 * lives in the list's header, so that it scrolls along with them.
 */
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { EventItemListItem, HeaderContainer } from '@/event-items';
import { Footer } from '@/footer';
import { KEYBOARD_SCROLLABLE, VirtualList } from '@/kit/lists';
import { reconnect } from '@/kit/network';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { NoLive } from '@/ui/icons';
import { Skeleton, Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { NoResultsView, useOfferAction } from '@/ui/status';
import type { ActiveNodes } from '../activeNodes';
import type { VirtualRow } from '../rounds/roundTabs';
import { useVirtualSportsEvents } from '../rounds/useVirtualSportsEvents';
import { VirtualSportsStreamSurface } from '../stream/VirtualSportsStreamSurface';
import { VirtualSportsCompetitionSelect } from './VirtualSportsCompetitionSelect';
import { VirtualSportsRoundTabs } from './VirtualSportsRoundTabs';

/** What scrolls under the sport tabs. A virtual list: many races may share one tab. */
export function VirtualSportsContent({ nodes }: { nodes: ActiveNodes }) {
  const { tabs, activeRoundId, rows, isLoading } = useVirtualSportsEvents(nodes);
  const hasCompetitionBar = useResponsiveView(BreakpointsQuery.upToLg);
  // True only until a competition is known or the wait is over. If it ends without one, the
  // skeletons make way for the real parts, and the competition bar renders nothing when its list
  // is empty.
  const isCompetitionAwaited = isLoading && !nodes.competitionPath;

  return (
    <VirtualList
      {...KEYBOARD_SCROLLABLE}
      testID="virtual-sports-list"
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      // On Android a web view that is clipped away stops its video.
      removeClippedSubviews={false}
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <>
          {hasCompetitionBar &&
            (isCompetitionAwaited ? (
              <Skeleton className="m-3 h-10 rounded-md" />
            ) : (
              <VirtualSportsCompetitionSelect />
            ))}
          {/* Without a competition the provider plays football, be it under the tab of another sport. */}
          {isCompetitionAwaited ? (
            !nodes.isRacing && <Skeleton className="h-50 rounded-none" />
          ) : (
            <VirtualSportsStreamSurface />
          )}
          <VirtualSportsRoundTabs tabs={tabs} activeId={activeRoundId} />
          {rows.length === 0 ? (
            // The season is asked for first, then the round's events: each has its own wait.
            <EventListPlace
              key={`${nodes.competitionPath} ${activeRoundId}`}
              isLoading={isLoading}
            />
          ) : (
            !!nodes.sportId && <HeaderContainer sportId={nodes.sportId} />
          )}
        </>
      }
      ListFooterComponent={<Footer />}
      ListFooterComponentStyle={styles.footer}
    />
  );
}

/**
 * The rows of a race share its event id, one row for each selection, so the id alone would give
 * duplicate keys. Event "vd#op:match:7003" with selection "1" gets "vd#op:match:7003.1"; a row
 * without a selection keeps the plain event id.
 */
const keyOf = ({ eventId, selectionId }: VirtualRow) =>
  selectionId ? `${eventId}.${selectionId}` : eventId;

/**
 * Stands outside the component, as `keyOf` does, so that the list gets the same function on each
 * render.
 */
const renderRow = ({ item }: { item: VirtualRow }) => (
  <EventItemListItem eventId={item.eventId} racingSelectionId={item.selectionId} />
);

/**
 * Fills the place of the rows when there are none, here and on the list screen before any sport is
 * known. That is why `isEmptyData` is fixed: `isLoading` alone tells waiting from an empty offer.
 */
export function EventListPlace({ isLoading }: { isLoading: boolean }) {
  return (
    <SkeletonWrapper
      isLoading={isLoading}
      isEmptyData
      onRetry={reconnect}
      layoutSkeleton={<Skeletons number={8} className="gap-1 px-0" skeletonClassName="h-19.5" />}
      fallback={<EventListNoResults />}
    />
  );
}

function EventListNoResults() {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  return (
    <NoResultsView
      testID="no-virtual-sports-events"
      icon={<NoLive width={90} height={90} />}
      title={t('sb_sports:noEvents')}
      description={t('sb_sports:noEventsDescription')}
      action={seeOffer}
      containerStyle={styles.noResults}
      titleStyle={styles.noResultsTitle}
    />
  );
}

/**
 * The page grows to at least the height of the view, which gives the footer's automatic margin
 * room to push it to the bottom of a short list.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  footer: { marginTop: 'auto', paddingTop: 24 },
  noResults: { marginTop: 100, paddingHorizontal: 16 },
  noResultsTitle: { marginTop: 16 },
});
