import { useIsFocused } from '@react-navigation/core';
import { type ReactNode, useLayoutEffect } from 'react';
import { Dimensions } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedBox } from '@/kit/motion';
import { Box } from '@/kit/ui';
import { createTabTrail, type TabTrail } from './tabTrail';

const SLIDE = { duration: 250, easing: Easing.out(Easing.ease) };

/** The screen layout by which a tab slides in from the side on which it lies. */
export function createSlideTransitionLayout(screens: object, initialTab: string) {
  const trail = createTabTrail(Object.keys(screens), initialTab);

  return function slideTransitionLayout(screen: { route: { name: string }; children: ReactNode }) {
    return (
      <SlideTransitionInner routeName={screen.route.name} trail={trail}>
        {screen.children}
      </SlideTransitionInner>
    );
  };
}

interface SlideProps {
  routeName: string;
  trail: TabTrail;
  children: ReactNode;
}

function SlideTransitionInner({ routeName, trail, children }: SlideProps) {
  const isFocused = useIsFocused();
  // A tab's first frame is already where its slide begins.
  const translateX = useSharedValue(offsetOf(isFocused ? trail.sideOf(routeName) : 1));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));

  useLayoutEffect(() => {
    if (!isFocused) return;
    const side = trail.visit(routeName);
    translateX.set(offsetOf(side));
    if (side !== 0) translateX.set(withTiming(0, SLIDE));
  }, [isFocused, routeName, trail, translateX]);

  return (
    <AnimatedBox className="flex-1" style={slide}>
      {/* In the browser the other tabs lie behind this one, where a keyboard would find them. */}
      <Box className="flex-1" isCovered={!isFocused}>
        {children}
      </Box>
    </AnimatedBox>
  );
}

const offsetOf = (side: number) => side * Dimensions.get('window').width;
