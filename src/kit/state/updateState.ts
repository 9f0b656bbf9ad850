import { enableMapSet, Immer } from 'immer';
import { isRecord } from '../data/records';

enableMapSet();
// Freezing would walk through every record that a message brings.
const immer = new Immer({ autoFreeze: false });

/** Copy on write: untouched branches keep their identity, and no change gives the same object. */
export function updateState<S>(state: S, recipe: (draft: S) => S | void): S {
  return immer.produce(state, recipe as never);
}

export function cloneDeep<T>(value: T): T {
  if (value instanceof Date) return new Date(value) as T;
  if (Array.isArray(value)) return value.map(cloneDeep) as T;
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, v]) => [key, cloneDeep(v)])) as T;
}
