export { AnimatedBox, type AnimatedBoxProps } from './AnimatedBox';
export {
  AnimatedScroll,
  DEFAULT_ANIMATION_SCROLL_RANGE,
  DEFAULT_ANIMATION_SCROLL_RANGE as ANIMATION_SCROLL_RANGE,
  useAnimatedScroll,
} from './AnimatedScroll';
export { AnimatedTabs } from './AnimatedTabs';
export { MotionProvider, useShouldReduceMotion } from './MotionProvider';
export { useAnimatedWrapper } from './useAnimatedWrapper';
export { useFadeIn } from './useFadeIn';
