/*
 * Composes the row of a match in play in two arrangements, and a placeholder for the first. The
 * line passes its pieces as slots to `LiveLineLayout`, while the card arranges the same kinds of
 * pieces itself and borrows only some of that layout's styles. In both, the score is told how much
 * width its neighbours take, from which it works out its own room.
 */
import { View } from 'react-native';
import { SkeletonLoader } from '@/ui/skeleton';
import { createThemedStyles } from '@/ui/theme';
import { LIVE_EVENT_ITEM_MIN_HEIGHT } from '@/vocabulary';
import { EventItemBadges } from '../badges/EventItemBadges';
import { FavouriteStar } from '../badges/FavouriteStar';
import { LiveEventItemBadge } from '../badges/LiveEventItemBadge';
import { EventItemNameOrCompetitors } from '../competitors/EventItemNameOrCompetitors';
import {
  EventItemBetNowOrSelections,
  ODDS_HEIGHT,
  useLiveOddsWidth,
} from '../odds/EventItemBetNowOrSelections';
import { LINE_HEIGHT } from '../rowText';
import { LiveEventScore } from '../score/LiveEventScore';
import { EventActionWrapper, EventActionWrapperSkeleton } from './EventActionWrapper';
import { LiveLineLayout, useLiveStyles } from './LiveLineLayout';

/** "+24", the bet builder and "0%", and the card's distance from the window's edges. */
const BADGES_WIDTH = 110;

/** The row of a live event: a line of a list, which is never measured, or the body of a card. */
export const LiveEventItem = { Default: LiveLine, DefaultSkeleton, Mobile: LiveCardBody };

function LiveLine() {
  // The odds share the score's line here, so their width is what the score must leave free. The
  // hook inside the prop runs on each render of `LiveLine`, unconditionally, as hooks must.
  return (
    <EventActionWrapper variant="liveEvent">
      <LiveLineLayout
        status={
          <>
            <FavouriteStar needsIds />
            <LiveEventItemBadge />
          </>
        }
        badges={<EventItemBadges />}
        names={<EventItemNameOrCompetitors />}
        score={<LiveEventScore besides={useLiveOddsWidth()} />}
        odds={<EventItemBetNowOrSelections live />}
      />
    </EventActionWrapper>
  );
}

function LiveCardBody() {
  const styles = useStyles();
  const liveStyles = useLiveStyles();
  // The odds stand below the body here, so the score makes way for the badges instead. In a window
  // 390 wide at a `boxScale` of 1 its room is 390 - 32 - 110 - 80 = 168.
  return (
    <EventActionWrapper variant="liveEvent" mobile>
      <View testID="liveEventItem" style={styles.card}>
        <View style={liveStyles.body}>
          <View style={styles.badgeAndNames}>
            <View style={liveStyles.start}>
              <LiveEventItemBadge />
            </View>
            <EventItemNameOrCompetitors />
          </View>
          <LiveEventScore besides={BADGES_WIDTH} />
          <View style={styles.badges}>
            <EventItemBadges />
          </View>
        </View>
        <EventItemBetNowOrSelections />
      </View>
    </EventActionWrapper>
  );
}

function DefaultSkeleton() {
  const styles = useStyles();
  const liveStyles = useLiveStyles();
  // Header and body take their heights from the same styles as the loaded line, which keeps the
  // list from jumping when the data arrives. The auto margin of the name's placeholder pushes the
  // three odds boxes to the right edge.
  return (
    <EventActionWrapperSkeleton variant="liveEvent">
      <View style={liveStyles.header}>
        <View style={liveStyles.start}>
          <SkeletonLoader height={18} minWidth={18} />
          <SkeletonLoader height={18} minWidth={60} />
        </View>
        <SkeletonLoader height={14} minWidth={60} />
      </View>
      <View style={[liveStyles.body, styles.skeletons]}>
        <SkeletonLoader height={40} minWidth={100} wrapperStyle={styles.nameSkeleton} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={56} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={56} />
        <SkeletonLoader height={ODDS_HEIGHT} minWidth={56} />
      </View>
    </EventActionWrapperSkeleton>
  );
}

/**
 * The body aligns its children to the bottom, so `badgeAndNames` needs `alignSelf` to fill the
 * full height.
 */
const useStyles = createThemedStyles(({ boxScale }) => ({
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 8,
    minHeight: LIVE_EVENT_ITEM_MIN_HEIGHT * boxScale,
  },
  badgeAndNames: { flex: 1, alignSelf: 'stretch', gap: 2, paddingTop: 2 },
  // Level with the middle of the two names.
  badges: { justifyContent: 'center', height: 2 * LINE_HEIGHT * boxScale },
  skeletons: { gap: 4 },
  nameSkeleton: { marginRight: 'auto' },
}));
