import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveEventHeaderItem, LiveEventHeaderItemSkeleton } from '@/event-items';
import { HorizontalList, type ListHandle } from '@/kit/lists';
import { useShouldReduceMotion } from '@/kit/motion';
import {
  eventResultsFixturesIdsByCompetitionIdSelector,
  useEventResultsStore,
  useEventResultsStoreWithEq,
} from '@/offer/results';
import { SkeletonWrapper } from '@/ui/skeleton';
import type { EventID } from '@/vocabulary';

const GAP = 8;

interface Props {
  eventId: EventID;
  competitionId: string;
  isOutright: boolean;
}

/** The scores of the competition's live events, the shown one first. */
export function CompetitionEvents({ eventId, competitionId, isOutright }: Props) {
  const liveIds = useEventResultsStoreWithEq(
    eventResultsFixturesIdsByCompetitionIdSelector(competitionId),
  );
  const hasScore = useEventResultsStore(({ fixtures }) => fixtures.has(eventId));
  const isStill = useShouldReduceMotion();
  const row = useRef<ListHandle>(null);
  const idsBefore = useRef(liveIds);

  // A match that joins the row takes it back to its start.
  useEffect(() => {
    if (liveIds.some((id) => !idsBefore.current.includes(id)))
      row.current?.scrollToOffset({ offset: 0, animated: !isStill });
    idsBefore.current = liveIds;
  }, [liveIds, isStill]);

  // The scores are asked for anew at each focus and come after the prices, which must not move
  // under a finger then. An outright has no score to wait for.
  if (liveIds.length === 0) {
    if (isOutright) return null;
    const placeholder = (
      <View style={styles.cards}>
        <LiveEventHeaderItemSkeleton />
      </View>
    );
    return <SkeletonWrapper isLoading layoutSkeleton={placeholder} />;
  }
  return (
    <HorizontalList
      asFlatList
      ref={row}
      testID="liveEventHeaderCards"
      style={styles.row}
      contentContainerStyle={styles.cards}
      data={[...new Set([eventId, ...liveIds])]}
      keyExtractor={(id) => id}
      renderItem={({ item }) =>
        // At the kick-off the other matches have their scores already.
        item === eventId && !hasScore && !isOutright ? (
          <View style={styles.card}>
            <LiveEventHeaderItemSkeleton />
          </View>
        ) : (
          <LiveEventHeaderItem eventId={item} matchKey={eventId} style={styles.card} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  cards: { paddingLeft: GAP, paddingTop: GAP, paddingBottom: GAP / 2 },
  card: { marginRight: GAP },
});
