import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useKickOffNote } from './kickOffMemory';

/** By row, then by the name of a piece of state. */
type Memory = Map<string, Record<string, unknown>>;

const MemoryContext = createContext<Memory | undefined>(undefined);

/** The key of the row around a card. */
export const RowKeyContext = createContext('');

/** Keeps the cards' state while the list has them unmounted, for as long as their row is listed. */
export function CardMemory({ rowKeys, children }: { rowKeys: string[]; children: ReactNode }) {
  const [noted, note] = useKickOffNote<Memory>('cards');
  const [memory] = useState<Memory>(() => noted ?? new Map());
  useEffect(() => note(memory), [note, memory]);
  useEffect(() => {
    for (const key of memory.keys()) if (!rowKeys.includes(key)) memory.delete(key);
  }, [memory, rowKeys]);
  return <MemoryContext value={memory}>{children}</MemoryContext>;
}

/** `useState` for what the customer chose in a card: scrolling far away and back leaves it as it was. */
export function useCardState<T>(name: string, initial: T) {
  const memory = use(MemoryContext);
  const rowKey = use(RowKeyContext);
  const [value, setValue] = useState((memory?.get(rowKey)?.[name] as T | undefined) ?? initial);
  useEffect(() => {
    memory?.set(rowKey, { ...memory.get(rowKey), [name]: value });
  }, [memory, rowKey, name, value]);
  return [value, setValue] as const;
}
