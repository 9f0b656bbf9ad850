import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LINE_HEIGHT } from '../rowText';
import { EventItemBetBuilderIcon } from './BetBuilderIcon';
import { EventItemMarginZeroIcon } from './EventItemMarginZeroIcon';
import { EventItemNumberOfOtherItemsBadge } from './EventItemNumberOfOtherItemsBadge';

/** What else the event offers. Each shows only where it applies; their room stays the same. */
export function EventItemBadges({ stacked = false }: { stacked?: boolean }) {
  return (
    <BadgesLine stacked={stacked}>
      <EventItemNumberOfOtherItemsBadge />
      <EventItemBetBuilderIcon />
      <EventItemMarginZeroIcon />
    </BadgesLine>
  );
}

export function BadgesLine({ stacked, children }: { stacked?: boolean; children: ReactNode }) {
  return <View style={stacked ? styles.stack : styles.line}>{children}</View>;
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    height: LINE_HEIGHT,
  },
  // Beside a score: it leaves the names more room, and the scores of a list under one another.
  stack: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 34,
    minHeight: 2 * LINE_HEIGHT,
  },
});
