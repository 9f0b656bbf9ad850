/*
 * Keeps the theme's name and the language code as attributes of the page's root element.
 */
import type * as Phone from './pageMarks';

export const markPageTheme: typeof Phone.markPageTheme = (name) => {
  document.documentElement.setAttribute('data-theme', name);
};

export const markPageLanguage: typeof Phone.markPageLanguage = (code) => {
  globalThis.document?.documentElement.setAttribute('lang', code);
};
