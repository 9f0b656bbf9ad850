import type { Event } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import { getLocalizedName, type MarketRecord, type SelectionRecord } from '@/offer/records';
import { Selection } from './Selection';

// The feed names the markets of outrights and what can be picked there. All others have their names
// from the dictionary.

type Market = Pick<MarketRecord, 'name' | 'specifierValues'>;

export function marketNameOf(market: Market, event: Event, type: MarketType | undefined): string {
  const ownName = getLocalizedName(market.name, event.language);
  return ownName || (type ? event.getMarketName(market, type) : '');
}

export function selectionNameOf(
  record: SelectionRecord | undefined,
  market: Market | undefined,
  event: Event,
  type: MarketType | undefined,
): string {
  const selection = new Selection(record);
  const ownName = selection.getNameOutrightByLocale(event.language);
  // A market that lists players has no template for each of them.
  const playerName = selection.getPlayerName(selection.getPlayer(event));
  if (ownName || playerName || !type) return ownName || playerName;
  // A bare handicap would not say whose it is.
  const skipHandicap = true;
  return selection.getName(event, type, market?.specifierValues, false, skipHandicap);
}
