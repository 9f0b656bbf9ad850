/*
 * Holds the derived data of one row in a zustand store that is filled from the first inputs and
 * replaced when newly derived data differs.
 */
import { shallowEqual } from 'fast-equals';
import { useState } from 'react';
import { createStore } from 'zustand';
import { createStoreContext } from '@/kit/state';
import { type EventDataState, type RowInputs, setEventData } from './rowData';

export const {
  Context: EventDataContext,
  useStoreContextHook: useEventDataApi,
  useStoreHook: useEventDataStore,
  useStoreWithEqHook: useEventDataStoreWithEq,
} = createStoreContext<EventDataState>('EventDataProvider');

/** The store of one row, for as long as the caller lives, and the way to feed it. */
export function useRowStore(getFirstInputs: () => RowInputs) {
  // Later versions of `getFirstInputs` are ignored. `store` and `setEvent` keep their identity, so
  // effects can depend on them.
  const [row] = useState(() => createRow(getFirstInputs()));
  return row;
}

function createRow(firstInputs: RowInputs) {
  const store = createStore(() => setEventData(firstInputs));

  function setEvent(inputs: RowInputs) {
    // The old state goes in so that an unchanged item keeps its `Event` instance; a new one would
    // fail the shallow comparison.
    const next = setEventData(inputs, store.getState());
    if (!shallowEqual(next, store.getState())) store.setState(next, true);
  }

  return { store, setEvent };
}
