import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import { LINE_HEIGHT } from '../rowText';
import { LEAST_NAMES_WIDTH } from '../score/scoreRoom';

interface Props {
  /** The star and the clock. */
  status: ReactNode;
  badges: ReactNode;
  names: ReactNode;
  score?: ReactNode;
  odds: ReactNode;
}

/** Where the pieces of a live event stand in a line of a list. */
export function LiveLineLayout({ status, badges, names, score, odds }: Props) {
  const styles = useLiveStyles();
  return (
    <>
      <View style={styles.header}>
        <View style={styles.start}>{status}</View>
        {badges}
      </View>
      <View style={styles.body}>
        <View style={styles.names}>{names}</View>
        {score}
        {odds}
      </View>
    </>
  );
}

export const useLiveStyles = createThemedStyles(({ boxScale }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: LINE_HEIGHT * boxScale,
    // The touch areas of its badges reach beyond it, over the body.
    zIndex: 1,
  },
  // A finger that means the clock must not meet the star.
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 12 },
  body: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    minHeight: 3 * LINE_HEIGHT * boxScale,
  },
  names: { flex: 1, minWidth: LEAST_NAMES_WIDTH * boxScale },
}));
