import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { BasePressable, type BasePressableProps } from './BasePressable';

const FADED: ViewStyle = { opacity: 0.8 };

export interface TouchableViewProps extends Omit<BasePressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  /** Adds an outer box, which takes the presses; `style` and `className` stay on the inner one. */
  wrapperStyle?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  animateOpacity?: boolean;
  children?: ReactNode;
}

export function TouchableView({
  className,
  style,
  wrapperStyle,
  pressedStyle,
  animateOpacity = true,
  children,
  ...props
}: TouchableViewProps) {
  const getStyle = ({ pressed }: { pressed: boolean }) =>
    pressed ? [style, animateOpacity && FADED, pressedStyle] : style;

  if (!wrapperStyle) {
    return (
      <BasePressable {...props} className={className} style={getStyle}>
        {children}
      </BasePressable>
    );
  }
  return (
    <BasePressable {...props} style={wrapperStyle}>
      {(state) => (
        <View className={className} style={getStyle(state)}>
          {children}
        </View>
      )}
    </BasePressable>
  );
}
