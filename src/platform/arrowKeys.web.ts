import type { ViewProps } from 'react-native';
import type * as Phone from './arrowKeys';

export const turnByArrowKeys: typeof Phone.turnByArrowKeys = (turn) => {
  const onKeyDown = (event: KeyboardEvent) => {
    // With one of these the browser goes back, or to another tab.
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    if (event.key === 'ArrowRight') turn(1);
    if (event.key === 'ArrowLeft') turn(-1);
  };
  return { onKeyDown } as ViewProps;
};

export const KEYBOARD_STOP: typeof Phone.KEYBOARD_STOP = { tabIndex: 0 };
