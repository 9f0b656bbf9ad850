/*
 * Draws an on/off switch whose state belongs to the caller. A press only reports the opposite
 * value through `onChange`; the knob moves when that value comes back as a prop, which changes the
 * position and so starts the spring. If the caller keeps the old value, the switch stays as it is.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { getHitSlop, TouchableView } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';

type Props = {
  value: boolean;
  onChange: (next: boolean) => void;
  /** The words that stand beside the switch, for a screen reader. */
  'aria-label': string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const TRACK_WIDTH = 37;
const KNOB_SIZE = 20;
const INSET = 2;
/**
 * 20 + 2 * 2 = 24, so the knob just fits between the paddings.
 */
const TRACK_HEIGHT = KNOB_SIZE + 2 * INSET;
/**
 * The width left inside the paddings: 37 - 20 - 4 = 13, which is how far the knob is shifted when
 * on.
 */
const KNOB_TRAVEL = TRACK_WIDTH - KNOB_SIZE - 2 * INSET;

// With the library's own mass and damping the knob would creep for a second.
const SPRING = { stiffness: 300, mass: 1, damping: 28 };

export function Switch({ value, onChange, style, ...identity }: Props) {
  const styles = useStyles();
  const position = value ? KNOB_TRAVEL : 0;
  // Starts where the first value puts the knob, so a switch that is mounted on does not slide
  // there.
  const offset = useSharedValue(position);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    offset.set(withSpring(position, SPRING));
  }, [offset, position]);

  return (
    <TouchableView
      {...identity}
      role="switch"
      aria-checked={value}
      onPress={() => onChange(!value)}
      style={[styles.track, value && styles.on, style]}
      hitSlop={getHitSlop({ width: TRACK_WIDTH, height: TRACK_HEIGHT })}
    >
      <Animated.View style={[styles.knob, slide]} />
    </TouchableView>
  );
}

const useStyles = createThemedStyles(({ colors, radius }) => ({
  track: {
    width: TRACK_WIDTH,
    height: TRACK_HEIGHT,
    padding: INSET,
    borderRadius: radius.full,
    backgroundColor: colors.dark400,
  },
  on: { backgroundColor: colors.brandYellow },
  knob: {
    width: KNOB_SIZE,
    height: KNOB_SIZE,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
}));
