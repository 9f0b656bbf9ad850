/*
 * Puts the theme's name in `data-theme` on the root element, replacing the last.
 */
import type * as Phone from './pageTheme';

export const markPageTheme: typeof Phone.markPageTheme = (name) => {
  document.documentElement.setAttribute('data-theme', name);
};
