import { createContext, use, useEffect } from 'react';
import { useLatest } from '@/kit/hooks';
import { closeModal, closeOpening, openModal, removeModal, useModalsStore } from './store';
import type { ModalEntry } from './types';

/** The modal in which a component renders. The host provides it. */
export const ModalEntryContext = createContext<ModalEntry | undefined>(undefined);

export function useModalKey(): string | undefined {
  return use(ModalEntryContext)?.key;
}

/** False once the modal in which the caller renders has been closed and only slides away. */
export function useIsModalOpen(): boolean {
  const id = use(ModalEntryContext)?.id;
  return useModalsStore(({ modals }) => modals.some((entry) => entry.id === id));
}

/**
 * Asks whether the modal in which the caller renders is still open, for a press: the one that has
 * closed it may not have rendered yet.
 */
export function useReadIsModalOpen(): () => boolean {
  const entry = use(ModalEntryContext);
  return () => !entry || useModalsStore.getState().modals.some(({ id }) => id === entry.id);
}

/** Closes the modal in which the caller renders and never another, however late it is called. */
export function useCloseModal(): () => void {
  const entry = use(ModalEntryContext);
  return entry ? () => closeOpening(entry.opening) : closeModal;
}

/** There is one host above every screen and sheet, so every place has the same opener. @public */
export const useScopedOpenModal = () => openModal;

/** Whether nothing lies over the modal in which the caller renders. */
export function useIsTopModal(): boolean {
  const entry = use(ModalEntryContext);
  return useModalsStore((state) => !entry || state.modals.at(-1)?.id === entry.id);
}

/** Only the top modal carries the shared test ids, so that each exists once. */
export function useModalTestId(suffix: string): string | undefined {
  return useIsTopModal() ? suffix : undefined;
}

/** Removes the modals of these keys when the caller unmounts. */
export function useUnmountModals(keys: string | readonly string[]): void {
  const latest = useLatest({ keys, entry: use(ModalEntryContext) });

  useEffect(() => {
    const removeModals = () => {
      const { keys: current, entry } = latest.current;
      for (const key of [current].flat()) {
        // The caller may unmount because this very modal got a new body, which must stay open.
        if (entry?.key === key) closeOpening(entry.opening);
        else removeModal(key);
      }
    };
    return removeModals;
  }, [latest]);
}
