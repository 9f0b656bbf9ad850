/*
 * Dresses the kit's button frame in the looks of the theme. The variant picks a set of styles and
 * inks, `disabled` picks among them, and the remaining props go to the frame as they are.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ButtonFrame, type ButtonFrameProps } from '@/kit/ui';
import { useTheme } from '../theme';
import { getButtonLooks, type ButtonVariant } from './buttonLooks';

export interface ButtonProps extends Omit<
  ButtonFrameProps,
  'children' | 'spinnerColor' | 'style' | 'textStyle'
> {
  title?: string;
  variant?: ButtonVariant;
  /** False ignores presses without the disabled look. */
  isPressable?: boolean;
  withPressedStyle?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
}

/** The button of theme-styled screens. Class-styled ones and modals use the kit's. */
export function Button({
  title,
  variant = 'main',
  disabled = false,
  isPressable = true,
  withPressedStyle = true,
  buttonStyle,
  buttonTextStyle,
  ...props
}: ButtonProps) {
  const { theme } = useTheme();
  const look = getButtonLooks(theme)[variant];
  const color = disabled ? look.disabledInk : look.ink;

  // Later styles win, so `buttonStyle` covers the disabled box too. With `isPressable` false the
  // frame is disabled as well, but the box and the ink follow `disabled` alone, which keeps the
  // normal look.
  return (
    <ButtonFrame
      {...props}
      disabled={disabled || !isPressable}
      animateOpacity={false}
      style={[look.normal, disabled && look.disabled, buttonStyle]}
      pressedStyle={withPressedStyle && look.pressed}
      textStyle={[{ color }, look.title, buttonTextStyle]}
      spinnerColor={disabled ? theme.colors.gray3 : look.ink}
    >
      {title}
    </ButtonFrame>
  );
}
