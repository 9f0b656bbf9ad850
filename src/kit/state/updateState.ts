import { enableMapSet, Immer } from 'immer';

enableMapSet();
// Freezing would walk through every record that a message brings.
const immer = new Immer({ autoFreeze: false });

/** Copy on write: untouched branches keep their identity, and no change gives the same object. */
export function updateState<S>(state: S, recipe: (draft: S) => S | void): S {
  return immer.produce(state, recipe as never);
}
