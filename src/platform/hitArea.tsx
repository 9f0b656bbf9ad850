import type { PressableProps } from 'react-native';

type Content = PressableProps['children'];

/** The content of a pressable that has a hit slop. The phone honours the slop by itself. */
export function withHitArea(content: Content, _hitSlop: PressableProps['hitSlop']): Content {
  return content;
}
