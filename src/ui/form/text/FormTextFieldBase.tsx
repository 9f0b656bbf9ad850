/*
 * Joins a bare input, its addons and a frame that shows focus, and passes text to the owner
 * through `onChange`. The owner holds the value; this component keeps only a ref to the newest
 * text, for the moment of blur. Typed text, a padded digit and a default value share one
 * formatter, so they are stored in the same shape.
 */
import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Pressable,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BareInput, FRAME_PRESS_PROPS, useInputFocus } from '@/ui/input';
import { createThemedStyles } from '@/ui/theme';
import { fieldFrame } from '../fieldFrame';
import { subTestId } from '../subTestId';
import { formatFieldText, padSingleDigit, type FieldFormat } from './fieldText';

export type FormTextFieldBaseProps = Omit<TextInputProps, 'onChange' | 'onChangeText'> &
  FieldFormat & {
    /**
     * Takes the text itself, not an event.
     */
    onChange: (value: string) => void;
    addonBefore?: ReactNode;
    addonAfter?: ReactNode;
    containerStyle?: StyleProp<ViewStyle>;
    isBottomSheet?: boolean;
    /** See `BareInput`. */
    keepsZeros?: boolean;
    padWithZeroOnBlur?: boolean;
    ref?: Ref<TextInput>;
  };

/** The frame and the text handling of a text field, without a form. `placeholder` is a key. */
export function FormTextFieldBase({
  onChange,
  value,
  defaultValue,
  placeholder,
  addonBefore,
  addonAfter,
  containerStyle,
  style,
  mask,
  withMaskedValue,
  onChangeWithFormat,
  padWithZeroOnBlur,
  autoCapitalize = 'none',
  onFocus,
  onBlur,
  testID,
  ref,
  ...inputProps
}: FormTextFieldBaseProps) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  // Null and undefined show as an empty text, and a number as its digits.
  const text = String(value ?? '');
  const hint = placeholder && t(placeholder);

  const format = (typed: string) =>
    formatFieldText(typed, { mask, withMaskedValue, onChangeWithFormat, autoCapitalize });

  // The field can be left before its last key has rendered.
  const latest = useRef(text);
  // Has no dependency list, so after each render the ref matches the value the owner really holds,
  // including one set from outside.
  useLayoutEffect(() => {
    latest.current = text;
  });
  // The ref is written before the owner is told, so a blur in the same batch already sees this
  // text.
  const change = (typed: string) => {
    latest.current = typed;
    onChange(typed);
  };

  const { isFocused, focus, focusProps } = useInputFocus({
    ref,
    onFocus,
    // Padding comes before the caller's `onBlur`, so whatever that does on blur follows the change
    // from "5" to "05". For "12" or an empty text there is nothing to pad, and no change is sent.
    onBlur: (event) => {
      const padded = padWithZeroOnBlur && padSingleDigit(latest.current);
      if (padded) onChange(format(padded));
      onBlur?.(event);
    },
  });

  // An effect event sees the current `onChange` and `format` without being a dependency. As
  // dependencies, these new functions would rerun the effect at each render and put the default
  // back over typed text.
  const takeDefault = useEffectEvent((text: string) => onChange(format(text)));
  useEffect(() => {
    if (defaultValue) takeDefault(defaultValue);
  }, [defaultValue]);

  return (
    <Pressable
      {...FRAME_PRESS_PROPS}
      onPress={focus}
      style={[styles.frame, isFocused && styles.focused, containerStyle]}
    >
      {addonBefore}
      <BareInput
        {...inputProps}
        {...focusProps}
        aria-label={inputProps['aria-label'] ?? hint}
        autoCapitalize={autoCapitalize}
        format={format}
        onChangeText={change}
        placeholder={hint}
        style={[
          styles.input,
          !!addonAfter && styles.inputBeforeAddon,
          inputProps.multiline && styles.multiline,
          style,
        ]}
        testID={subTestId(testID, 'input')}
        value={text}
      />
      {addonAfter}
    </Pressable>
  );
}

const useStyles = createThemedStyles((theme) => ({
  frame: fieldFrame(theme),
  focused: { borderColor: theme.colors.brandYellow },
  input: { fontSize: theme.fontSizes.md, paddingHorizontal: theme.spacing.md },
  // A date in large text needs the room where two fields share a row.
  inputBeforeAddon: { paddingRight: theme.spacing.xs },
  multiline: { paddingVertical: 12, textAlignVertical: 'top' },
}));
