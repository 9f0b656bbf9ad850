import { shallowEqual } from 'fast-equals';
import { useEffect, useState } from 'react';
import { createStore } from 'zustand';
import { i18n } from '@/app/i18n';
import { createStoreContext } from '@/kit/state';
import { type EventDataState, type RowProps, setEventData } from './rowData';

export const {
  Context: EventDataContext,
  useStoreContextHook: useEventDataApi,
  useStoreHook: useEventDataStore,
  useStoreWithEqHook: useEventDataStoreWithEq,
} = createStoreContext<EventDataState>('EventDataProvider');

/** The store of one row, for as long as the caller lives, and the way to feed it. */
export function useRowStore(getFirstProps: () => RowProps) {
  const [row] = useState(() => createRow(getFirstProps()));

  useEffect(() => {
    // Selectors give names in the language of the moment: a copy makes them all run again.
    const selectAgain = () => row.store.setState({});
    i18n.on('languageChanged', selectAgain);
    return () => i18n.off('languageChanged', selectAgain);
  }, [row]);

  return row;
}

function createRow(firstProps: RowProps) {
  const store = createStore(() => setEventData(firstProps));

  function setEvent(props: RowProps) {
    const next = setEventData(props, store.getState());
    if (!shallowEqual(next, store.getState())) store.setState(next, true);
  }

  return { store, setEvent };
}
