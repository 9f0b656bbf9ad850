import type { ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { useBaseMarkets } from '@/offer/configuration';
import { EventDataContext, useRowStore } from './eventDataStore';
import type { RowProps } from './rowData';

/** Gives a row its own store. On a screen without focus the row keeps what it last showed. */
export function EventDataProvider({ children, ...props }: RowProps & { children: ReactNode }) {
  const { store, setEvent } = useRowStore(() => props);
  // They decide which market is the main one, and may arrive after the event.
  const baseMarkets = useBaseMarkets();

  useFocusEffect(() => setEvent(props), [setEvent, props, baseMarkets]);

  return <EventDataContext value={store}>{children}</EventDataContext>;
}
