/*
 * Notes the focused element and later gives it the focus back; if that leaves the body focused,
 * `findLostReader` takes over.
 */
import { findLostReader } from './readerFocus.web';
import type * as Phone from './readerPlace';

export const NOTES_READER_PLACE: typeof Phone.NOTES_READER_PLACE = {};

// The browser's focus is the keyboard's too.
export const getReaderReturn: typeof Phone.getReaderReturn = () => {
  const before = document.activeElement;
  return () => {
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    findLostReader();
  };
};
