/*
 * Puts display names on lines and their selections: the feed's own name where it has text in the
 * user's language, else one made from the market type and the event's facts. New names go into
 * copies, so the records in the store stay as they are. `useLineNames` reads one line from the
 * store and sends it through the same step.
 */
import { useLanguage } from '@/app/i18n';
import { marketNameOf, selectionNameOf } from '@/event-items';
import { useEvent } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import { getSelectionName } from '@/offer/names';
import { useAppSelector, useEventFacts } from '@/offer/store';
import type { MarketID, SelectionID } from '@/vocabulary';
import { getMarketName, isSameLine, type Line } from './line';
import { lineSelector } from './selectors';

/** Fills in the names that the feed has left out, for the nearest `EventProvider`'s event. */
export function useNaming() {
  const event = useEventFacts(useEvent().eventId);
  const { getMarketTypeById } = useMarketTypes();

  function nameMarket(line: Line): Line {
    if (getMarketName(line, event.language)) return line;
    const name = marketNameOf(line, event, getMarketTypeById(line.marketType));
    // The whole name object is replaced: an empty translation kept in it would still win over the
    // new plain name in `getMarketName`.
    return { ...line, name: { name } };
  }

  function nameLine(line: Line): Line {
    const type = getMarketTypeById(line.marketType);
    const selections = line.selections.map((selection) =>
      getSelectionName(selection, event.language)
        ? selection
        : { ...selection, name: { name: selectionNameOf(selection, line, event, type) } },
    );
    return { ...nameMarket(line), selections };
  }

  return { nameMarket, nameLine };
}

/** What a line and all its selections are called, also those that the bet builder does not offer. */
export function useLineNames(marketId: MarketID) {
  const { eventId } = useEvent();
  const language = useLanguage();
  const { nameLine } = useNaming();
  const line = useAppSelector((state) => lineSelector(state, eventId, marketId), isSameLine);
  // Without a line this stays undefined, and the market name comes out empty.
  const named = line && nameLine(line);
  return {
    marketName: getMarketName(named, language),
    selectionNameOf: (selectionId: SelectionID) =>
      getSelectionName(
        named?.selections.find(({ id }) => id === selectionId),
        language,
      ) ?? '',
  };
}
