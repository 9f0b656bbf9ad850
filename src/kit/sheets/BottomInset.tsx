import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Takes the room of the system's bottom bar, or of the keyboard as it comes and goes. */
export function BottomInset() {
  const { bottom } = useSafeAreaInsets();
  // The keyboard's height counts upwards, so it is negative.
  const { height: keyboardShift } = useReanimatedKeyboardAnimation();
  const style = useAnimatedStyle(() => ({ height: Math.max(bottom, -keyboardShift.get()) }));

  return <Animated.View style={style} />;
}
