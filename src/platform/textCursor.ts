import { type RefObject, useLayoutEffect, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Where the cursor stands after a change. Android tells it, though the types do not say so. */
export function cursorAfter({ nativeEvent }: TextInputChangeEvent): number | undefined {
  return (nativeEvent as { selection?: { end: number } }).selection?.end;
}

/** Gives an input another text than was typed, with the cursor where it belongs in it. */
export function useTextPlacing(input: RefObject<TextInput | null>) {
  const [placed, setPlaced] = useState<{ cursor: number }>();

  // The text itself comes by the input's `value`. Only after that render does the input know the
  // number of the change, without which Android takes the cursor for an older one and drops it. It
  // also drops it when another key has come meanwhile, whose own change follows.
  useLayoutEffect(() => {
    if (placed) input.current?.setSelection(placed.cursor, placed.cursor);
  }, [placed, input]);

  return (_text: string, cursor: number) => setPlaced({ cursor });
}
