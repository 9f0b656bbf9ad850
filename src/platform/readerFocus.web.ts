import type { Text, View } from 'react-native';
import type * as Phone from './readerFocus';

const SLIDE_MS = 500;
const FIELDS = 'input, textarea, select, [contenteditable]';
const COVERED = '[aria-hidden="true"], [inert]';

let start: View | Text | undefined;
let latest: View | Text | undefined;

export const startReaderAt: typeof Phone.startReaderAt = (name) => {
  start = name;
  return moveReaderTo(name);
};

/** Once a closed sheet is away, and with it the buttons that it has left without a purpose. */
export function findLostReader() {
  setTimeout(() => {
    if (start && document.activeElement === document.body) moveReaderTo(start);
  }, SLIDE_MS);
}

// The browser's focus is the keyboard's too, which goes on from there.
export const moveReaderTo: typeof Phone.moveReaderTo = (view) => {
  latest = view;
  const element = view as unknown as HTMLElement;
  if (!element.closest(COVERED) && !isTyping()) {
    // A title takes the focus only so, and shows none. What can be pressed has its own.
    if (element.tabIndex < 0) {
      element.tabIndex = -1;
      element.style.outline = 'none';
    }
    element.focus({ preventScroll: true });
  }
  return () => {};
};

export const resumeReader: typeof Phone.resumeReader = () => {
  if (latest) moveReaderTo(latest);
};

function isTyping() {
  const focused = document.activeElement;
  // The field of a screen that has just been covered still has the focus.
  return !!focused?.matches(FIELDS) && focused.checkVisibility() && !focused.closest(COVERED);
}
