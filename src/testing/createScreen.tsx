/*
 * Supplies a small navigation object through React Navigation's context and lets a test send it
 * focus and blur. Hooks rendered inside `Screen` register their listeners there.
 */
import { NavigationContext } from '@react-navigation/core';
import type { ContextType, ReactNode } from 'react';

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

/** A screen whose focus the test moves, for hooks that follow focus without a navigator. */
export function createScreen(isFocused = true) {
  const listeners = new Set<{ type: string; listener: () => void }>();
  const navigation = {
    isFocused: () => isFocused,
    getParent: () => undefined,
    addListener(type: string, listener: () => void) {
      const entry = { type, listener };
      listeners.add(entry);
      // Each call has an entry of its own, so a function registered twice is also removed one
      // registration at a time.
      return () => listeners.delete(entry);
    },
  } as unknown as Navigation;

  function setFocused(next: boolean) {
    // Changed before the listeners run, so that one asking `isFocused` gets the new answer.
    isFocused = next;
    const happened = next ? 'focus' : 'blur';
    // Goes through a copy, because a listener may add or remove others while it runs.
    for (const { type, listener } of Array.from(listeners)) if (type === happened) listener();
  }

  return {
    Screen: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
    focus: () => setFocused(true),
    blur: () => setFocused(false),
  };
}
