import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { BasePressable, getHitSlop, type PressEvent } from '@/kit/ui';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { Addon, type AddonProps } from './Addon';
import { BareInput, type BareInputProps } from './BareInput';
import { inputBox } from './inputBox';
import { useInputBorderAnimation } from './useInputBorderAnimation';
import { FRAME_PRESS_PROPS, useInputFocus } from './useInputFocus';

const SIZES = {
  small: { height: 36, fontSize: 'md', fontWeight: '700' },
  normal: { height: 40, fontSize: 'lg', fontWeight: '400' },
  big: { height: 48, fontSize: 'xl', fontWeight: '600' },
} as const;

type Size = keyof typeof SIZES;

export type InputProps = Omit<BareInputProps, 'style' | 'onPress'> & {
  size?: Size;
  /** "stacked" puts `addonBefore` above the text and renders no `addonAfter`. */
  layout?: 'inline' | 'stacked';
  addonBefore?: ReactNode;
  addonBeforeProps?: AddonProps;
  addonAfter?: ReactNode;
  addonAfterProps?: AddonProps;
  stackedAddonAfter?: ReactNode;
  isError?: boolean;
  animatedInactiveBorderColor?: string;
  animatedLayout?: boolean;
  onPress?: (event: PressEvent) => void;
  /** Told of every change of focus. */
  onTouch?: (isFocused: boolean) => void;
  /** Of the box, like `testID`. */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputTestID?: string;
};

const AnimatedPressable = Animated.createAnimatedComponent(BasePressable);

export function Input({
  size = 'normal',
  layout = 'inline',
  addonBefore,
  addonBeforeProps,
  addonAfter,
  addonAfterProps,
  stackedAddonAfter,
  isError,
  animatedInactiveBorderColor,
  animatedLayout = true,
  onPress,
  onTouch,
  onFocus,
  onBlur,
  style,
  testID,
  inputStyle,
  inputTestID,
  ref,
  ...inputProps
}: InputProps) {
  const { theme } = useTheme();
  const styles = useStyles(size);
  const isStacked = layout === 'stacked';
  const { isFocused, focus, focusProps } = useInputFocus({
    ref,
    onFocus: (event) => {
      onFocus?.(event);
      onTouch?.(true);
    },
    onBlur: (event) => {
      onBlur?.(event);
      onTouch?.(false);
    },
  });
  const border = useInputBorderAnimation(isFocused, isError, animatedInactiveBorderColor);

  const field = (
    <BareInput
      aria-invalid={isError}
      aria-label={inputProps.placeholder}
      selectionColor={theme.colors.white}
      {...inputProps}
      {...focusProps}
      style={[styles.text, inputStyle]}
      testID={inputTestID}
    />
  );

  return (
    <AnimatedPressable
      {...FRAME_PRESS_PROPS}
      hitSlop={getHitSlop({ height: SIZES[size].height })}
      layout={animatedLayout ? LinearTransition : undefined}
      onPress={(event) => {
        focus();
        onPress?.(event);
      }}
      style={[styles.box, isStacked && styles.stackedBox, style, border]}
      testID={testID}
    >
      {addonBefore && (
        <Addon {...addonBeforeProps} focusInput={focus}>
          {addonBefore}
        </Addon>
      )}
      {isStacked ? (
        <View style={styles.stackedRow}>
          {field}
          {stackedAddonAfter}
        </View>
      ) : (
        field
      )}
      {!isStacked && addonAfter && (
        <Addon {...addonAfterProps} focusInput={focus}>
          {addonAfter}
        </Addon>
      )}
    </AnimatedPressable>
  );
}

const useStyles = createThemedStyles((theme, size: Size) => ({
  box: { ...inputBox(theme), height: SIZES[size].height },
  stackedBox: { flexDirection: 'column', alignItems: 'stretch', justifyContent: 'center' },
  stackedRow: { height: 20 * theme.boxScale, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: theme.fontSizes[SIZES[size].fontSize], fontWeight: SIZES[size].fontWeight },
}));
