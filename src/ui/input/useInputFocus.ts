import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { BlurEvent, FocusEvent, TextInput, TextInputProps } from 'react-native';

type Options = Pick<TextInputProps, 'onFocus' | 'onBlur'> & { ref?: Ref<TextInput> };

/** A pressable frame only hands the focus on: screen readers and the Tab key pass it by. */
export const FRAME_PRESS_PROPS = { accessible: false, role: 'none', tabIndex: -1 } as const;

/** Follows the focus of the text input that gets `focusProps`; `ref` reaches that input too. */
export function useInputFocus({ ref, onFocus, onBlur }: Options) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);

  return {
    isFocused,
    focus: () => input.current?.focus(),
    focusProps: {
      ref: input,
      onFocus: (event: FocusEvent) => {
        setFocused(true);
        onFocus?.(event);
      },
      onBlur: (event: BlurEvent) => {
        setFocused(false);
        onBlur?.(event);
      },
    },
  };
}
