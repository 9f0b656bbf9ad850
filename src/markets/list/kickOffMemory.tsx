import { createContext, type ReactNode, use, useEffect, useMemo, useState } from 'react';

interface KickOff {
  hasBegun: boolean;
  /** By the name of a piece of state. */
  notes: Map<string, unknown>;
}

const KickOffContext = createContext<KickOff | undefined>(undefined);

interface Props {
  hasBegun: boolean;
  children: ReactNode;
}

/**
 * Around the screen of an event to come, and the live one that takes its place: the second starts
 * with the tab, the search, the cards and the place in the list that the customer had on the first.
 */
export function KickOffMemory({ hasBegun, children }: Props) {
  const [notes] = useState(() => new Map<string, unknown>());
  // Taken once: after a pull, or with another match, the live screen starts afresh.
  useEffect(() => {
    if (hasBegun) notes.clear();
  }, [hasBegun, notes]);
  const value = useMemo(() => ({ hasBegun, notes }), [hasBegun, notes]);
  return <KickOffContext value={value}>{children}</KickOffContext>;
}

export const useIsAroundKickOff = () => use(KickOffContext) !== undefined;

/** What was noted under the name before the kick-off, and how to note it. */
export function useKickOffNote<T>(name: string) {
  const kickOff = use(KickOffContext);
  const [noted] = useState(() =>
    kickOff?.hasBegun ? (kickOff.notes.get(name) as T | undefined) : undefined,
  );
  const note = (value: T) => {
    if (kickOff && !kickOff.hasBegun) kickOff.notes.set(name, value);
  };
  return [noted, note] as const;
}

/** `useState` for what outlasts the kick-off. */
export function useStateOverKickOff<T>(name: string, initial: T) {
  const [noted, note] = useKickOffNote<T>(name);
  const [value, setValue] = useState(noted ?? initial);
  useEffect(() => note(value), [note, value]);
  return [value, setValue] as const;
}
