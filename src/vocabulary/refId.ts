import type { EventID, MarketID, RefID, SelectionID } from './identifiers';

export interface DecodedRefId {
  eventId: EventID;
  marketId: MarketID;
  selectionId: SelectionID;
}

export function prepareRefIdFromIds(
  eventId: EventID,
  marketId: MarketID,
  selectionId: SelectionID,
): RefID {
  return `${eventId}.${marketId}.${selectionId}`;
}

/** Only the market id may hold dots, so it is whatever lies between the first and the last. */
export function decodeRefId(refId: RefID): DecodedRefId {
  const pieces = refId.split('.');
  return {
    eventId: pieces[0] ?? '',
    marketId: pieces.slice(1, -1).join('.'),
    selectionId: pieces.at(-1) ?? '',
  };
}
