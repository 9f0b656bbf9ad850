import { FadeIn } from 'react-native-reanimated';
import { AnimatedBox, type AnimatedBoxProps } from '@/kit/motion';

/** A box that fades in when it is mounted. */
export function BaseEventAnimatedWrapper(props: AnimatedBoxProps) {
  return <AnimatedBox entering={FadeIn} {...props} />;
}
