/*
 * Computes the first state during render, so the children can read the row at once, and passes
 * later changes on through `setEvent` while the screen has focus.
 */
import type { ReactNode } from 'react';
import { useLanguage } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { useBaseMarkets } from '@/offer/configuration';
import { useMarketTypes } from '@/offer/market-types';
import { EventDataContext, useRowStore } from './eventDataStore';
import type { RowProps } from './rowData';

/** Gives a row its own store. On a screen without focus the row keeps what it last showed. */
export function EventDataProvider({ children, ...props }: RowProps & { children: ReactNode }) {
  const language = useLanguage();
  const baseMarkets = useBaseMarkets();
  const { getMarketTypeById } = useMarketTypes();
  const { store, setEvent } = useRowStore(() => ({
    ...props,
    language,
    baseMarkets,
    getMarketTypeById,
  }));

  // `props` is a new rest object at each render, so these dependencies change each time. The
  // comparison inside `setEvent` is what keeps an unchanged row from rendering its widgets.
  useFocusEffect(
    () => setEvent({ ...props, language, baseMarkets, getMarketTypeById }),
    [setEvent, props, language, baseMarkets, getMarketTypeById],
  );

  return <EventDataContext value={store}>{children}</EventDataContext>;
}
