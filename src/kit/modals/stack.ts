import type { ModalBody, ModalEntry } from './types';

/** The top modal is the last one. A change that changes nothing gives the same list back. */
export type ModalStack = readonly ModalEntry[];

export function findTopmost(stack: ModalStack, matches: (entry: ModalEntry) => boolean) {
  return stack.filter(matches).at(-1);
}

export function without(stack: ModalStack, entry: ModalEntry | undefined): ModalStack {
  return entry ? stack.filter((other) => other !== entry) : stack;
}

export function keepOnly(stack: ModalStack, keep: (entry: ModalEntry) => boolean): ModalStack {
  const kept = stack.filter(keep);
  return kept.length === stack.length ? stack : kept;
}

/** Puts the body on top: in the entry that holds the key already, else in a new one. */
export function withBody(
  stack: ModalStack,
  key: string,
  body: ModalBody,
  opening: number,
): ModalStack {
  const held = findTopmost(stack, hasKey(key));
  return [...without(stack, held), { id: opening, ...held, key, body, opening }];
}

export function withOnTop(stack: ModalStack, entry: ModalEntry | undefined): ModalStack {
  return !entry || entry === stack.at(-1) ? stack : [...without(stack, entry), entry];
}

export const hasKey = (key: string) => (entry: ModalEntry) => entry.key === key;
