import { useEffect } from 'react';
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
  const shownLeft = useSharedValue(left);
  const shownWidth = useSharedValue(width);

  useEffect(() => {
    const timing = { duration: isAnimated ? TAB_ANIMATION_DURATION : 0 };
    shownLeft.set(withTiming(left, timing));
    shownWidth.set(withTiming(width, timing));
  }, [left, width, isAnimated, shownLeft, shownWidth]);

  // A real width and no scaling, which would stretch round corners and a phone's pixel rounding.
  const place = useAnimatedStyle(() => ({
    left: 0,
    width: shownWidth.get(),
    transform: [{ translateX: shownLeft.get() }],
  }));

  return <Animated.View style={[styles.indicator, style, place]} testID="tabs-indicator" />;
}

const useStyles = createThemedStyles(({ colors }) => ({
  indicator: { position: 'absolute', bottom: 0, height: 3, backgroundColor: colors.brandYellow },
}));
