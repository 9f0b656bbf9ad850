import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { cursorAfter, useTextPlacing } from '@/platform/textCursor';
import { formatEdit, type TextFormat } from './formatEdit';

type Options = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  format?: TextFormat;
};

/** Formats each change of the text input that gets these props, and keeps its cursor in place. */
export function useFormattedTyping(options: Options) {
  const { ref, format, value = '', onChange, onChangeText } = options;
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const place = useTextPlacing(input);
  const cursor = useRef<number>(undefined);

  function change(typed: string) {
    if (!format || cursor.current === undefined) return onChangeText?.(format?.(typed) ?? typed);
    const edit = formatEdit(value, { text: typed, cursor: cursor.current }, format);
    if (edit.text !== typed) place(edit.text, edit.cursor);
    onChangeText?.(edit.text);
  }

  return {
    ref: input,
    // Comes before the text alone.
    onChange(event: TextInputChangeEvent) {
      cursor.current = cursorAfter(event);
      onChange?.(event);
    },
    onChangeText: change,
  };
}
