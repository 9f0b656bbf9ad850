import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { dropLeadingZeros } from '@/kit/decimal';
import { cursorAfter, useTextPlacing } from '@/platform/textCursor';
import { formatEdit, type TextFormat } from './formatEdit';

type Options = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  format?: TextFormat;
  keepsZeros?: boolean;
};

/** Formats each change of the text input that gets these props, and keeps its cursor in place. */
export function useFormattedTyping(options: Options) {
  const { ref, format, keepsZeros, value, onChange, onChangeText } = options;
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const place = useTextPlacing(input);
  const cursor = useRef<number>(undefined);
  /** A text with the cursor before its zeros, and the one without them that counts. */
  const [kept, setKept] = useState<{ typed: string; text: string }>();
  if (kept && !keepsZeros) setKept(undefined);

  function change(typed: string) {
    const text = format?.(typed) ?? typed;
    const isKept = keepsZeros && cursor.current === 0 && dropLeadingZeros(typed) === text;
    setKept(isKept ? { typed, text } : undefined);
    if (!format || cursor.current === undefined || isKept) return onChangeText?.(text);
    const edit = formatEdit(value ?? '', { text: typed, cursor: cursor.current }, format);
    if (edit.text !== typed) place(edit.text, edit.cursor);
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
