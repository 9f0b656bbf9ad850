import { useRef, type RefObject } from 'react';
import type { BlurEvent, FocusEvent, ScrollView } from 'react-native';

/** What belongs to a text field: its label above, its message below. */
const ABOVE = 48;
const BELOW = 48;

/**
 * Keeps the focused text field in view, with its label and its message: when the focus moves, and
 * when the on-screen keyboard takes its share of the scroll view.
 */
export function useFocusInView(scrollView: RefObject<ScrollView | null>) {
  const field = useRef<FocusEvent['target']>(null);
  const view = useRef({ offset: 0, height: 0 });

  function reveal() {
    const content = scrollView.current?.getInnerViewRef();
    if (!content) return;
    field.current?.measureLayout(content, (_x, top, _width, height) => {
      const { offset, height: viewHeight } = view.current;
      const lowest = top + height + BELOW - viewHeight;
      const y = Math.max(0, Math.min(Math.max(offset, lowest), top - ABOVE));
      if (y !== offset) scrollView.current?.scrollTo({ y, animated: false });
    });
  }

  return {
    onScrolled: (offset: number) => void (view.current.offset = offset),
    onResized(height: number) {
      view.current.height = height;
      reveal();
    },
    focusProps: {
      onFocus({ target }: FocusEvent) {
        // Text fields only. Any other control would scroll away between finger down and finger up,
        // and miss its press.
        if (!('isFocused' in target)) return;
        field.current = target;
        reveal();
      },
      onBlur({ target }: BlurEvent) {
        if (field.current === target) field.current = null;
      },
    },
  };
}
