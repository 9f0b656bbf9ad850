import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { dropLeadingZeros } from '@/kit/decimal';
import { cursorAfter, useTextPlacing } from '@/platform/textCursor';
import { formatEdit, type TextFormat } from './formatEdit';

type Options = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  format?: TextFormat;
  keepsZeros?: boolean;
  isNumber?: boolean;
};

/** Formats each change of the text input that gets these props, and keeps its cursor in place. */
export function useFormattedTyping(options: Options) {
  const { ref, format, keepsZeros, isNumber, value, onChange, onChangeText } = options;
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const place = useTextPlacing(input);
  const cursor = useRef<number>(undefined);
  /** A text with the cursor before its zeros, and the one without them that counts. */
  const [kept, setKept] = useState<{ typed: string; text: string }>();
  if (kept && !keepsZeros) setKept(undefined);

  function change(entered: string) {
    const typed = isNumber ? toPlainDigits(entered) : entered;
    const text = format?.(typed) ?? typed;
    const isKept = keepsZeros && cursor.current === 0 && dropLeadingZeros(typed) === text;
    setKept(isKept ? { typed, text } : undefined);
    if (!format || cursor.current === undefined || isKept) return onChangeText?.(text);
    const edit = formatEdit(value ?? '', { text: typed, cursor: cursor.current }, format);
    if (edit.text !== entered) place(edit.text, edit.cursor);
    onChangeText?.(edit.text);
  }

  return {
    ref: input,
    value: kept?.text === value ? kept?.typed : value,
    // Comes before the text alone.
    onChange(event: TextInputChangeEvent) {
      cursor.current = cursorAfter(event);
      onChange?.(event);
    },
    onChangeText: change,
  };
}

/**
 * Arabic and Persian keyboards have digits and a decimal mark of their own, on their number pads too. Their
 * comma counts as ours. The code of either 0 is a multiple of 16.
 */
const toPlainDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16)).replace(/[٫،]/g, ',');
