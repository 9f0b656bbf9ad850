import type * as Phone from './textCursor';

export const cursorAfter: typeof Phone.cursorAfter = ({ target }) =>
  (target as unknown as HTMLInputElement).selectionEnd ?? undefined;

// At once: when React itself replaces the text, the browser moves the cursor to its end.
export const useTextPlacing: typeof Phone.useTextPlacing = (input) => (text, cursor) => {
  const element = input.current as unknown as HTMLInputElement;
  element.value = text;
  element.setSelectionRange(cursor, cursor);
};
