import { AccessibilityInfo, type Text, TextInput, type View } from 'react-native';

/** Longer than the slide of a screen or a sheet, during which Android drops the request. */
const SLIDE_MS = 500;

let start: View | Text | undefined;
let latest: View | Text | undefined;

/** Lets a screen reader begin at the name of a screen, and go on there when its place is gone. */
export function startReaderAt(name: View | Text): () => void {
  start = name;
  return moveReaderTo(name);
}

/**
 * Lets a screen reader go on from this view, which has to be `accessible`. A field in which
 * somebody can already type keeps the focus. Returns how to call it off.
 */
export function moveReaderTo(view: View | Text): () => void {
  latest = view;
  const timer = setTimeout(() => {
    const place = view.isConnected === false ? start : view;
    if (place && !TextInput.State.currentlyFocusedInput()) {
      AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
    }
  }, SLIDE_MS);
  return () => clearTimeout(timer);
}

/** For when a cover over the whole app goes: it kept the reader from where it was to begin. */
export function resumeReader(): void {
  if (latest) moveReaderTo(latest);
}
