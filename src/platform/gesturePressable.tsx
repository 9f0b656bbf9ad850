import type { Ref } from 'react';
import type { PressableProps, View } from 'react-native';
import { Pressable } from 'react-native-gesture-handler';
import { useResolveClassNames } from 'uniwind';

export interface PressEvent {
  stopPropagation(): void;
}

type PressHandlers = Partial<
  Record<'onPress' | 'onPressIn' | 'onPressOut' | 'onLongPress', (event: PressEvent) => void>
>;

export interface GesturePressableProps
  extends
    Omit<PressableProps, keyof PressHandlers | 'onHoverIn' | 'onHoverOut' | 'onBlur' | 'onFocus'>,
    PressHandlers {
  ref?: Ref<View>;
}

// The gesture system gives a press to the innermost button alone: there is nothing to stop.
const PRESS_EVENT: PressEvent = { stopPropagation() {} };

/**
 * A pressable of the gesture system, for where a drag would swallow the presses of the plain one.
 * It knows no `active:` classes, and plain pressables inside it do not get their presses.
 */
export function GesturePressable({
  className = '',
  style,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  ...props
}: GesturePressableProps) {
  const classStyle = useResolveClassNames(className);
  return (
    <Pressable
      {...props}
      accessibilityLabel={props['aria-label'] ?? props.accessibilityLabel}
      accessibilityState={{
        busy: props['aria-busy'],
        checked: props['aria-checked'],
        disabled: props.disabled ?? props['aria-disabled'],
        expanded: props['aria-expanded'],
        selected: props['aria-selected'] ?? props.accessibilityState?.selected,
      }}
      style={(state) => [classStyle, typeof style === 'function' ? style(state) : style]}
      onPress={withPressEvent(onPress)}
      onPressIn={withPressEvent(onPressIn)}
      onPressOut={withPressEvent(onPressOut)}
      onLongPress={withPressEvent(onLongPress)}
    />
  );
}

function withPressEvent(handler?: (event: PressEvent) => void) {
  return handler && (() => handler(PRESS_EVENT));
}
