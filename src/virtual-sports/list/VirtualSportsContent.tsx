import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { EventItemListItem, HeaderContainer } from '@/event-items';
import { Footer } from '@/footer';
import { KEYBOARD_SCROLLABLE, VirtualList } from '@/kit/lists';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { NoLive } from '@/ui/icons';
import { Skeletons } from '@/ui/skeleton';
import { NoResultsView } from '@/ui/status';
import type { ActiveNodes } from '../activeNodes';
import type { VirtualRow } from '../rounds/roundTabs';
import { useVirtualSportsEvents } from '../rounds/useVirtualSportsEvents';
import { VirtualSportsStreamSurface } from '../stream/VirtualSportsStreamSurface';
import { VirtualSportsCompetitionSelect } from './VirtualSportsCompetitionSelect';
import { VirtualSportsRoundTabs } from './VirtualSportsRoundTabs';

const ROUND_LOADING_MS = 3000;

/** What scrolls under the sport tabs. A virtual list: many races may share one tab. */
export function VirtualSportsContent({ nodes }: { nodes: ActiveNodes }) {
  const { tabs, activeRoundId, rows, isFirstResponsePending } = useVirtualSportsEvents(nodes);
  const isRoundLoading = useVirtualRoundChangeLoading(activeRoundId);
  const hasCompetitionBar = useResponsiveView(BreakpointsQuery.upToLg);

  // A league whose rounds have not come has nothing to wait for, nor to miss.
  const lacksEvents = rows.length === 0 && (nodes.isRacing || activeRoundId !== undefined);
  const isLoading = nodes.isRacing ? isFirstResponsePending : isRoundLoading;

  return (
    <VirtualList
      {...KEYBOARD_SCROLLABLE}
      testID="virtual-sports-list"
      data={rows}
      keyExtractor={keyOf}
      renderItem={drawRow}
      // On Android a web view that is clipped away stops its video.
      removeClippedSubviews={false}
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <>
          {hasCompetitionBar && <VirtualSportsCompetitionSelect />}
          <VirtualSportsStreamSurface />
          <VirtualSportsRoundTabs tabs={tabs} activeId={activeRoundId} />
          {!lacksEvents && !!nodes.sportId && <HeaderContainer sportId={nodes.sportId} />}
          {lacksEvents && (isLoading ? <EventListLoader /> : <EventListNoResults />)}
        </>
      }
      ListFooterComponent={<Footer />}
      ListFooterComponentStyle={styles.footer}
    />
  );
}

const keyOf = ({ eventId, selectionId }: VirtualRow) =>
  selectionId ? `${eventId}.${selectionId}` : eventId;

const drawRow = ({ item }: { item: VirtualRow }) => (
  <EventItemListItem eventId={item.eventId} racingSelectionId={item.selectionId} />
);

/** True for a while after each change of round. */
function useVirtualRoundChangeLoading(roundId: string | undefined) {
  const [period, setPeriod] = useState({ roundId, isOver: false });
  if (period.roundId !== roundId) setPeriod({ roundId, isOver: false });

  useEffect(() => {
    const timer = setTimeout(() => setPeriod({ roundId, isOver: true }), ROUND_LOADING_MS);
    return () => clearTimeout(timer);
  }, [roundId]);
  return !period.isOver;
}

export function EventListLoader() {
  return <Skeletons number={8} className="gap-1 px-0" skeletonClassName="h-19.5" />;
}

export function EventListNoResults() {
  const { t } = useRazoruzuTranslation();
  return (
    <NoResultsView
      testID="no-virtual-sports-events"
      icon={<NoLive width={90} height={90} />}
      title={t('sb_sports:noEvents')}
      description={t('sb_sports:noEventsDescription')}
      containerStyle={styles.noResults}
      titleStyle={styles.noResultsTitle}
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  footer: { marginTop: 'auto', paddingTop: 24 },
  noResults: { marginTop: 100, paddingHorizontal: 16 },
  noResultsTitle: { marginTop: 16 },
});
