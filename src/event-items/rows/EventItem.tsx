import { StyleSheet, View } from 'react-native';
import { useEvent } from '@/offer/event';
import { SkeletonLoader } from '@/ui/skeleton';
import { EventItemBadges } from '../badges/EventItemBadges';
import { EventItemNameOrCompetitors } from '../competitors/EventItemNameOrCompetitors';
import {
  EventItemBetNowOrSelections,
  NAMED_ODDS_WIDTH,
  ODDS_HEIGHT,
  ODDS_WIDTH,
} from '../odds/EventItemBetNowOrSelections';
import { EventActionWrapper, EventActionWrapperSkeleton } from './EventActionWrapper';
import { EventHeadline } from './EventHeadline';
import { EventItemStartTime } from './EventItemStartTime';

/** The row of an event that has not begun: a line of a list, or the body of a card. */
export const EventItem = { Desktop: PrematchLine, DesktopSkeleton, Mobile: PrematchCardBody };

/** A virtual round is listed until it has been played, so its lines also show matches in play. */
function PrematchLine() {
  const { isPopular } = useEvent();
  return (
    <EventActionWrapper>
      <EventHeadline besides={ODDS_WIDTH} />
      <View style={isPopular ? styles.popularRight : styles.right}>
        <EventItemBadges />
        <View style={styles.besideNames}>
          <EventItemBetNowOrSelections />
        </View>
      </View>
    </EventActionWrapper>
  );
}

function PrematchCardBody() {
  return (
    <EventActionWrapper mobile>
      <View style={styles.top}>
        <EventItemNameOrCompetitors />
        <View style={styles.facts}>
          <EventItemStartTime />
          <EventItemBadges />
        </View>
      </View>
      <EventItemBetNowOrSelections />
    </EventActionWrapper>
  );
}

function DesktopSkeleton() {
  return (
    <EventActionWrapperSkeleton>
      <View style={[styles.skeletons, styles.leftSkeletons]}>
        <SkeletonLoader height={16} minWidth={55} />
        <SkeletonLoader height={40} minWidth={100} />
      </View>
      <View style={styles.skeletons}>
        <SkeletonLoader height={16} minWidth={70} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={ODDS_WIDTH} />
      </View>
    </EventActionWrapperSkeleton>
  );
}

const styles = StyleSheet.create({
  right: { width: ODDS_WIDTH, gap: 5 },
  popularRight: { width: NAMED_ODDS_WIDTH, gap: 5 },
  // Large text makes the names higher than the odds.
  besideNames: { flexGrow: 1, justifyContent: 'center' },
  // In a card that is given more height than it needs, the odds stay at the foot.
  top: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 2 },
  facts: { alignItems: 'flex-end' },
  skeletons: { alignItems: 'flex-end', justifyContent: 'space-between' },
  leftSkeletons: { flex: 1, alignItems: 'flex-start' },
});
