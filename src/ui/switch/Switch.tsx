import { useEffect } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { TouchableView } from '@/kit/ui';
import { touchMargin } from '@/ui/input';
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
const TRACK_HEIGHT = KNOB_SIZE + 2 * INSET;
const KNOB_TRAVEL = TRACK_WIDTH - KNOB_SIZE - 2 * INSET;

export function Switch({ value, onChange, style, ...identity }: Props) {
  const styles = useStyles();
  const position = value ? KNOB_TRAVEL : 0;
  const offset = useSharedValue(position);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    offset.set(withSpring(position, { stiffness: 300 }));
  }, [offset, position]);

  return (
    <View style={style}>
      <TouchableView
        {...identity}
        role="switch"
        aria-checked={value}
        onPress={() => onChange(!value)}
        style={[styles.track, value && styles.on]}
        wrapperStyle={styles.area}
      >
        <Animated.View style={[styles.knob, slide]} />
      </TouchableView>
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, radius }) => ({
  area: { ...touchMargin(TRACK_HEIGHT), alignSelf: 'flex-start' },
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
