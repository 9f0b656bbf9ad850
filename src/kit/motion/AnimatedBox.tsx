import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

export type AnimatedBoxProps = ComponentProps<typeof Animated.View>;

/** A box that takes class names, animated styles and `entering`, `exiting` and `layout`. */
export const AnimatedBox = Animated.View;
