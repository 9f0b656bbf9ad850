import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Takes the room of the keyboard as it comes and goes. The app ends above the system's bar. */
export function KeyboardRoom() {
  const { bottom } = useSafeAreaInsets();
  // The keyboard's height counts upwards, so it is negative.
  const { height: keyboardShift } = useReanimatedKeyboardAnimation();
  const style = useAnimatedStyle(() => ({ height: Math.max(0, -keyboardShift.get() - bottom) }));

  return <Animated.View style={style} />;
}
