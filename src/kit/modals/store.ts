import { createStore } from '@/kit/state';
import {
  findTopmost,
  hasKey,
  keepOnly,
  withBody,
  withOnTop,
  without,
  type ModalStack,
} from './stack';
import type { ModalBody } from './types';

export interface ModalsState {
  modals: ModalStack;
  /**
   * Shows the body under the key, or without a body brings the key's modal to the front. The
   * function that comes back closes exactly this opening: use it when closing after a request.
   */
  openModal: (key: string, body?: ModalBody) => () => void;
  /** Settles with what `resolveModal` is given, or with nothing when the modal leaves otherwise. */
  openModalAsync: <T = boolean>(key: string, body: ModalBody) => Promise<T | undefined>;
  /**
   * Settles the promise of the topmost modal that was opened with `openModalAsync`, and removes
   * that modal.
   */
  resolveModal: (value: unknown, reason?: string) => void;
  /** Removes the top modal, whatever it is. */
  closeModal: () => void;
  removeModal: (key: string) => void;
  clearModals: (keep?: (key: string) => boolean) => void;
}

let openingCount = 0;

export const useModalsStore = createStore<ModalsState>(() => ({
  modals: [],
  openModal,
  openModalAsync,
  resolveModal,
  closeModal,
  removeModal,
  clearModals,
}));

export const topModalKeySelector = (state: ModalsState) => state.modals.at(-1)?.key;
export const previousModalKeySelector = (state: ModalsState) => state.modals.at(-2)?.key;

export function openModal(key: string, body?: ModalBody): () => void {
  const stack = currentStack();
  const next = body
    ? withBody(stack, key, body, ++openingCount)
    : withOnTop(stack, findTopmost(stack, hasKey(key)));
  const opened = findTopmost(next, hasKey(key));
  publish(next);
  return () => opened && closeOpening(opened.opening);
}

export function openModalAsync<T = boolean>(key: string, body: ModalBody): Promise<T | undefined> {
  return new Promise((resolve) => {
    const opening = ++openingCount;
    // The opener names the type of the answers that its own modal gives.
    const settle = (answer: unknown) => resolve(answer as T | undefined);
    publish([...currentStack(), { id: opening, opening, key, body, settle }]);
  });
}

export function resolveModal(value: unknown): void {
  const waiting = findTopmost(currentStack(), (entry) => entry.settle !== undefined);
  waiting?.settle?.(value);
  publish(without(currentStack(), waiting));
}

export function closeModal(): void {
  publish(without(currentStack(), currentStack().at(-1)));
}

export function removeModal(key: string): void {
  publish(without(currentStack(), findTopmost(currentStack(), hasKey(key))));
}

export function clearModals(keep?: (key: string) => boolean): void {
  publish(keepOnly(currentStack(), (entry) => keep?.(entry.key) ?? false));
}

export function closeOpening(opening: number): void {
  publish(keepOnly(currentStack(), (entry) => entry.opening !== opening));
}

function currentStack(): ModalStack {
  return useModalsStore.getState().modals;
}

/** Every change passes here, so no modal can leave with its promise unsettled. */
function publish(next: ModalStack): void {
  const before = currentStack();
  if (next === before) return;
  for (const entry of before) {
    if (!next.some(({ id }) => id === entry.id)) entry.settle?.(undefined);
  }
  useModalsStore.setState({ modals: next });
}
