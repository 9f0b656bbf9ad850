import type * as Phone from './keyboard';

/** More than a browser's own bars take when they slide in. */
const LOWEST_KEYBOARD = 120;

const visibleHeight = () => window.visualViewport?.height ?? window.innerHeight;

// A browser does not announce its keyboard: the page gets lower while a field has the focus.
export const onKeyboardChange: typeof Phone.onKeyboardChange = (listener) => {
  let fullHeight = visibleHeight();

  function measure() {
    const height = visibleHeight();
    if (!(document.activeElement instanceof HTMLInputElement)) fullHeight = height;
    listener(fullHeight - height >= LOWEST_KEYBOARD ? height : undefined);
  }

  const viewport = window.visualViewport ?? window;
  viewport.addEventListener('resize', measure);
  return () => viewport.removeEventListener('resize', measure);
};

export const keepsFocus: typeof Phone.keepsFocus = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};
