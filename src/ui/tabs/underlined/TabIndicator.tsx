import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { TAB_ANIMATION_DURATION, type TabPlace } from '@/kit/tabs';
import { createThemedStyles } from '@/ui/theme';

interface TabIndicatorProps extends TabPlace {
  isAnimated: boolean;
  style?: StyleProp<ViewStyle>;
}

export function TabIndicator({ left, width, isAnimated, style }: TabIndicatorProps) {
  const styles = useStyles();
  // The view keeps the width of its first tab and is stretched from there, so that a slide lays
  // nothing out. Tabs of one width leave round corners as they are.
  const [ownWidth] = useState(width);
  const shownLeft = useSharedValue(left);
  const shownWidth = useSharedValue(width);

  useEffect(() => {
    const timing = { duration: isAnimated ? TAB_ANIMATION_DURATION : 0 };
    shownLeft.set(withTiming(left, timing));
    shownWidth.set(withTiming(width, timing));
  }, [left, width, isAnimated, shownLeft, shownWidth]);

  const place = useAnimatedStyle(() => ({
    transform: [
      // Stretching works about the middle.
      { translateX: shownLeft.get() + (shownWidth.get() - ownWidth) / 2 },
      { scaleX: shownWidth.get() / ownWidth },
    ],
  }));

  return (
    <Animated.View
      style={[styles.indicator, style, { left: 0, width: ownWidth }, place]}
      testID="tabs-indicator"
    />
  );
}

const useStyles = createThemedStyles(({ colors }) => ({
  indicator: { position: 'absolute', bottom: 0, height: 3, backgroundColor: colors.brandYellow },
}));
