/*
 * Draws a small badge with a plus sign and a number, and lays a yellow gradient behind it while
 * the event is on the slip. The caller decides both the number and the highlight; nothing is read
 * from a store here.
 */
import { useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Colors, createThemedStyles } from '@/ui/theme';
import type { EventID } from '@/vocabulary';
import { rowText } from '../rowText';

interface Props {
  badge?: number;
  eventId: EventID;
  /** The slip holds a selection of the event. */
  isActive?: boolean;
}

/** "+24": how many more markets the event's screen has. */
export function EventBaseMarketsNumber({ badge, eventId, isActive }: Props) {
  const styles = useStyles();
  // Zero is left out like a missing number, so "+0" never shows.
  if (!badge) return null;

  // The gradient comes before the text and so lies under it. The badge hides its overflow, which
  // cuts the gradient to the rounded corners.
  return (
    <View testID="numberOfOtherMarkets" style={styles.badge}>
      {isActive && <ActiveGradient eventId={eventId} />}
      <Text
        numberOfLines={1}
        testID={`eventMoreMarkets.${eventId}`}
        style={[styles.count, isActive && styles.activeCount]}
      >
        {`+${badge}`}
      </Text>
    </View>
  );
}

/**
 * React's id may hold signs such as colons, so all but letters, digits and underscores are
 * dropped: ":r1:" gives `activeBadgeGradient-r1`. The gradient and the `fill` must use the same
 * id.
 */
function ActiveGradient({ eventId }: { eventId: EventID }) {
  // Not the event's id: its "#" cannot stand in a url(), and one event may render twice.
  const id = `activeBadgeGradient-${useId().replace(/\W/g, '')}`;
  return (
    <View testID={`activeBadgeGradient-${eventId}`} style={StyleSheet.absoluteFill}>
      <Svg aria-hidden width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
            <Stop offset={0} stopColor={Colors.brandYellow} />
            <Stop offset={1} stopColor={Colors.lightYellow} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/**
 * The line height grows with the letters: 16 at a scale of 1, 24 at 1.5.
 */
const useStyles = createThemedStyles((theme) => ({
  badge: { paddingHorizontal: 4, borderRadius: theme.radius.sm, overflow: 'hidden' },
  count: {
    ...rowText(theme, 'md', '600'),
    lineHeight: 16 * theme.letterScale,
    color: theme.colors.brandYellow,
  },
  activeCount: { color: theme.colors.dark800 },
}));
