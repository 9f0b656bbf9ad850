/*
 * Builds the left part of an event's line and, for a match in play, the score next to it. It
 * returns a fragment, so the parent has to lay its children out in a row, as the `event` style of
 * `EventActionWrapper` does.
 */
import { StyleSheet, View } from 'react-native';
import { LiveEventItemBadge } from '../badges/LiveEventItemBadge';
import { EventItemNameOrCompetitors } from '../competitors/EventItemNameOrCompetitors';
import { unifiedEventDataIsLiveSelector, useEventDataStore } from '../row-data';
import { LINE_HEIGHT } from '../rowText';
import { LiveEventScore } from '../score/LiveEventScore';
import { EventItemStartTime } from './EventItemStartTime';

/** Who plays, under the start time; in play, under the minute and beside the score. */
export function EventHeadline({ besides }: { besides?: number }) {
  // One flag decides both the badge in place of the start time and the presence of the score, so
  // the two change in the same render.
  const isLive = useEventDataStore(unifiedEventDataIsLiveSelector);
  return (
    <>
      <View style={styles.left}>
        {isLive ? (
          <View style={styles.liveBadge}>
            <LiveEventItemBadge />
          </View>
        ) : (
          <EventItemStartTime />
        )}
        <EventItemNameOrCompetitors />
      </View>
      {isLive && (
        <View style={styles.score}>
          <LiveEventScore besides={besides} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  left: { flex: 1, gap: 5 },
  liveBadge: { flexDirection: 'row', alignItems: 'center', minHeight: LINE_HEIGHT },
  score: { justifyContent: 'flex-end' },
});
