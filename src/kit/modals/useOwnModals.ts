import { useEffect, useRef } from 'react';
import { openModal } from './store';
import type { ModalBody } from './types';

/**
 * Opens modals that close when the caller unmounts. Not by key: a twin of the caller, perhaps on a
 * screen of another tab, must not take this one's modal with it.
 */
export function useOwnModals() {
  const closers = useRef(new Map<string, () => void>());
  useEffect(() => {
    const opened = closers.current;
    return () => opened.forEach((close) => close());
  }, []);
  return (key: string, body: ModalBody) => void closers.current.set(key, openModal(key, body));
}
