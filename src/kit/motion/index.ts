export { AnimatedBox, type AnimatedBoxProps } from './AnimatedBox';
export { AnimatedScroll, useAnimatedScroll } from './AnimatedScroll';
export { AnimatedTabs } from './AnimatedTabs';
export { MotionProvider, useShouldReduceMotion } from './MotionProvider';
export { useAnimatedWrapper } from './useAnimatedWrapper';
export { useFadeIn } from './useFadeIn';
