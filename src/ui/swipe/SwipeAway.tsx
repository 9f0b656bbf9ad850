import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimatedBox } from '@/kit/motion';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { Delete, type IconComponent } from '@/ui/icons';
import { Colors } from '@/ui/theme';

const FRICTION = 1.3;
const THRESHOLD = Dimensions.get('screen').width * 0.4;
/** A finger that has moved less than this sideways may still be pressing or scrolling. */
const DRAG_START = 10;
/** A fling counts as if the finger went on for this long. */
const FLING_SECONDS = 0.05;

/** What a swipe uncovers. */
interface Action {
  /** Where the finger goes. */
  towards: 'left' | 'right';
  color: string;
  icon: IconComponent;
  iconColor: string;
}

const REMOVE: Action = {
  towards: 'left',
  color: Colors.status.dangerous1,
  icon: Delete,
  iconColor: Colors.white,
};

interface Props {
  onSwipe: () => void;
  /** Without it a swipe to the left uncovers a red bin. */
  action?: Action;
  enabled?: boolean;
  children: ReactNode;
}

/**
 * A row that acts when it is swiped far enough. It never stays open: offer a button as well.
 * Not the gesture library's swipeable row, which took over a third of the time to mount a live card.
 */
export function SwipeAway({ onSwipe, action = REMOVE, enabled = true, children }: Props) {
  const sign = action.towards === 'right' ? 1 : -1;
  const shift = useSharedValue(0);
  // Most rows are never swiped, and need no panel.
  const [wasDragged, setWasDragged] = useState(false);

  const pan = Gesture.Pan()
    .enabled(enabled)
    .activeOffsetX([-DRAG_START, DRAG_START])
    .onStart(() => {
      'worklet';
      scheduleOnRN(setWasDragged, true);
    })
    .onUpdate(({ translationX }) => {
      'worklet';
      shift.set(translationX * sign > 0 ? translationX / FRICTION : 0);
    })
    .onEnd(({ translationX, velocityX }, isReleased) => {
      'worklet';
      shift.set(withTiming(0));
      const reach = (sign * (translationX + velocityX * FLING_SECONDS)) / FRICTION;
      if (isReleased && reach > THRESHOLD) scheduleOnRN(onSwipe);
    });
  const shifted = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.row}>
        {wasDragged && <Panel {...action} sign={sign} shift={shift} />}
        <AnimatedBox style={shifted}>{children}</AnimatedBox>
      </View>
    </GestureDetector>
  );
}

function Panel(props: Action & { sign: number; shift: SharedValue<number> }) {
  const { towards, color, icon: Icon, iconColor, sign, shift } = props;
  const uncovered = useAnimatedStyle(() => ({ width: Math.max(0, sign * shift.get()) }));

  return (
    <AnimatedBox aria-hidden style={[styles.panel, styles[towards], uncovered]}>
      <Box
        className={cn(
          'flex-1 justify-center overflow-hidden rounded-sm',
          towards === 'left' ? 'ml-2' : 'mr-2 items-end',
        )}
        style={{ backgroundColor: color }}
      >
        <Icon width={20} color={iconColor} style={{ marginHorizontal: 24 }} />
      </Box>
    </AnimatedBox>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, bottom: 0 },
  // The panel grows from the edge that the row moves away from.
  left: { right: 0 },
  right: { left: 0 },
});
