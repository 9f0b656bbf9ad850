import { useEffect, useState, type Ref } from 'react';
import { Keyboard, TextInput, type TextInputProps } from 'react-native';
import { BottomSheetTextInput } from '@/kit/sheets';
import { createThemedStyles, useTheme } from '@/ui/theme';
import type { TextFormat } from './formatEdit';
import { useFormattedTyping } from './useFormattedTyping';

export type BareInputProps = TextInputProps & {
  /** What the field makes of a typed text. Only so does the cursor stay where it was. */
  format?: TextFormat;
  /**
   * 5000 without its 5 shows 000 until the next key, which may be the new first digit. What is reported
   * meanwhile is 0, and that stays when the field is left.
   */
  keepsZeros?: boolean;
  /** Lets the enclosing sheet keep the input above the keyboard. */
  isBottomSheet?: boolean;
  ref?: Ref<TextInput>;
};

const NUMBER_PADS = /^(decimal|numeric|number-pad|tel)$/;

/** The platform's text input in the app's colours, filling the frame that is drawn around it. */
export function BareInput({
  format,
  keepsZeros,
  isBottomSheet,
  selectTextOnFocus = false,
  onFocus,
  onBlur,
  onChange,
  onChangeText,
  style,
  ref,
  ...props
}: BareInputProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  const PlatformInput = isBottomSheet ? BottomSheetTextInput : TextInput;
  const [isFocused, setFocused] = useState(false);
  const isTypedOver = selectTextOnFocus && isFocused;
  const typing = useFormattedTyping({
    ref,
    format,
    keepsZeros: keepsZeros && isFocused,
    isNumber: NUMBER_PADS.test(props.inputMode ?? props.keyboardType ?? ''),
    value: props.value,
    onChange,
    onChangeText,
  });

  // The back key hides the phone's keyboard and leaves the focus. The next tap would only set the
  // cursor, and a field that empties on focus would stay empty while its old number still counts.
  useEffect(() => {
    if (!isTypedOver) return undefined;
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hiding.remove();
  }, [isTypedOver]);

  return (
    <PlatformInput
      keyboardAppearance="dark"
      placeholderTextColor={colors.dark100}
      {...props}
      {...typing}
      // Android selects the text again at the input's next layout. That can come with the first
      // digit, when the unit beside it takes another width, and the second would replace the first.
      selectTextOnFocus={selectTextOnFocus && !isFocused}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[styles.input, style]}
    />
  );
}

const useStyles = createThemedStyles((theme) => ({
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    color: theme.colors.white,
    fontFamily: theme.fontFamily.primary,
    fontSize: theme.fontSizes.lg,
    // The frame shows the focus. A browser's own outline ignores its width until it has a style.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
