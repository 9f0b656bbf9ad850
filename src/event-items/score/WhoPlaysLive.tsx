/*
 * Draws two dots, one above the other, and lights the one whose number equals `server`.
 */
import { View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import { LINE_HEIGHT } from '../rowText';

const SIDES = [1, 2];

/** A dot beside the side that serves. */
export function WhoPlaysLive({ server }: { server: number }) {
  const styles = useStyles();
  // The unlit dot is rendered too, without a colour, so that the lit one keeps its place. Any
  // `server` other than 1 or 2 lights neither.
  return (
    <View style={styles.column}>
      {SIDES.map((side) => (
        <View
          key={side}
          testID={side === server ? `serving.${side}` : undefined}
          style={[styles.dot, side === server && styles.lit]}
        />
      ))}
    </View>
  );
}

/**
 * Two text lines high with space around, which centres each dot on its own line.
 */
const useStyles = createThemedStyles(({ colors, boxScale }) => ({
  column: {
    alignSelf: 'flex-end',
    justifyContent: 'space-around',
    height: 2 * LINE_HEIGHT * boxScale,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  lit: { backgroundColor: colors.brandYellow },
}));
