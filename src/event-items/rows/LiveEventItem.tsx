import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/ui/skeleton';
import { EventItemBadges } from '../badges/EventItemBadges';
import { FavouriteStar } from '../badges/FavouriteStar';
import { LiveEventItemBadge } from '../badges/LiveEventItemBadge';
import { EventItemNameOrCompetitors } from '../competitors/EventItemNameOrCompetitors';
import { EventItemBetNowOrSelections, ODDS_HEIGHT } from '../odds/EventItemBetNowOrSelections';
import { LINE_HEIGHT } from '../rowText';
import { LiveEventScore } from '../score/LiveEventScore';
import { EventActionWrapper, EventActionWrapperSkeleton } from './EventActionWrapper';

/** The row of a live event: a line of a list, which is never measured, or the body of a card. */
export const LiveEventItem = { Default: LiveLine, DefaultSkeleton, Mobile: LiveCardBody };

function LiveLine() {
  return (
    <EventActionWrapper variant="liveEvent">
      <View style={styles.header}>
        <View style={styles.start}>
          <FavouriteStar needsIds />
          <LiveEventItemBadge />
        </View>
        <EventItemBadges />
      </View>
      <View style={styles.body}>
        <View style={styles.names}>
          <EventItemNameOrCompetitors />
        </View>
        <LiveEventScore />
        <EventItemBetNowOrSelections live />
      </View>
    </EventActionWrapper>
  );
}

function LiveCardBody() {
  return (
    <EventActionWrapper variant="liveEvent" mobile>
      <View testID="liveEventItem" style={styles.body}>
        <View style={styles.badgeAndNames}>
          <View style={styles.start}>
            <LiveEventItemBadge />
          </View>
          <EventItemNameOrCompetitors />
        </View>
        <LiveEventScore />
        <EventItemBadges stacked />
      </View>
      <EventItemBetNowOrSelections />
    </EventActionWrapper>
  );
}

function DefaultSkeleton() {
  return (
    <EventActionWrapperSkeleton variant="liveEvent">
      <View style={styles.header}>
        <View style={styles.start}>
          <SkeletonLoader height={18} minWidth={18} />
          <SkeletonLoader height={18} minWidth={60} />
        </View>
        <SkeletonLoader height={14} minWidth={60} />
      </View>
      <View style={[styles.body, styles.skeletons]}>
        <SkeletonLoader height={40} minWidth={100} wrapperStyle={styles.nameSkeleton} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={56} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={56} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={56} />
      </View>
    </EventActionWrapperSkeleton>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: LINE_HEIGHT,
  },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, minHeight: 3 * LINE_HEIGHT },
  names: { flex: 1, minWidth: 48 },
  badgeAndNames: { flex: 1, alignSelf: 'stretch', gap: 2, paddingTop: 2 },
  skeletons: { gap: 4 },
  nameSkeleton: { marginRight: 'auto' },
});
