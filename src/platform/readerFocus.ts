import { AccessibilityInfo, type Text, TextInput, type View } from 'react-native';

/** Longer than the slide of a screen or a sheet, during which Android drops the request. */
const SLIDE_MS = 500;

/**
 * Lets a screen reader go on from this view, which has to be `accessible`. A field in which
 * somebody can already type keeps the focus. Returns how to call it off.
 */
export function moveReaderTo(view: View | Text): () => void {
  const timer = setTimeout(() => {
    if (!TextInput.State.currentlyFocusedInput()) {
      AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
    }
  }, SLIDE_MS);
  return () => clearTimeout(timer);
}
