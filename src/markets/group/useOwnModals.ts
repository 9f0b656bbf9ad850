import { useEffect, useRef } from 'react';
import { type ModalBody, openModal } from '@/kit/modals';

/**
 * Opens modals that close when the caller unmounts. Not by key: another card, perhaps of a screen
 * in another tab, must not take this one's modal with it.
 */
export function useOwnModals() {
  const closers = useRef(new Map<string, () => void>());
  useEffect(() => {
    const opened = closers.current;
    return () => opened.forEach((close) => close());
  }, []);
  return (key: string, body: ModalBody) => void closers.current.set(key, openModal(key, body));
}
