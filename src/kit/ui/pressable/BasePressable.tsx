import { Pressable } from 'react-native';
import { GesturePressable, type GesturePressableProps } from '@/platform/gesturePressable';
import { withHitArea } from '@/platform/hitArea';
import { mapNativeProps } from '../mapNativeProps';

export interface BasePressableProps extends GesturePressableProps {
  /** Press through the gesture system: for a handle that is dragged as well as pressed. */
  isGestureHandler?: boolean;
  /** For a button that stays down. `aria-selected` is for tabs and options only. */
  'aria-pressed'?: boolean;
}

/**
 * Under everything that can be pressed. With `onPress` it is a button unless it names another
 * role; a row that holds buttons has to name one, since the browser allows no button in a button.
 */
export function BasePressable({
  isGestureHandler,
  accessibilityState,
  children,
  ...props
}: BasePressableProps) {
  const Surface = isGestureHandler ? GesturePressable : Pressable;
  const isButton = props.onPress && !props.role && !props.accessibilityRole;
  const isDown = props['aria-pressed'];

  return (
    <Surface
      {...(accessibilityState && mapNativeProps({ accessibilityState }))}
      {...props}
      // Android also hands over the press of a finger under which the control has just turned grey.
      onPress={props.disabled ? undefined : props.onPress}
      // The phone knows no `aria-pressed`, and the browser ignores this.
      accessibilityState={isDown === undefined ? undefined : { selected: isDown }}
      role={isButton ? 'button' : props.role}
    >
      {withHitArea(children, props.hitSlop)}
    </Surface>
  );
}
