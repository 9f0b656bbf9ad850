/*
 * Lines up a row's badges at its end: the number of other markets, the bet builder and the margin
 * zero icon. Each badge decides for itself whether to show, so the line holds no conditions.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import { LINE_HEIGHT } from '../rowText';
import { EventItemBetBuilderIcon } from './BetBuilderIcon';
import { EventItemMarginZeroIcon } from './EventItemMarginZeroIcon';
import { EventItemNumberOfOtherItemsBadge } from './EventItemNumberOfOtherItemsBadge';

/** What else the event offers. Each shows only where it applies; their room stays the same. */
export function EventItemBadges() {
  return (
    <BadgesLine>
      <EventItemNumberOfOtherItemsBadge />
      <EventItemBetBuilderIcon />
      <EventItemMarginZeroIcon />
    </BadgesLine>
  );
}

export function BadgesLine({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.line}>{children}</View>;
}

/**
 * The height is set and not taken from the children, so a line without badges is as tall as a full
 * one and rows do not jump.
 */
const useStyles = createThemedStyles(({ boxScale }) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    height: LINE_HEIGHT * boxScale,
  },
}));
