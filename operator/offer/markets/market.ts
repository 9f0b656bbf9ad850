import type { OfferEvent } from '../event';
import { inEachLanguage, type Words } from '../words';
import {
  MARGIN_ZERO_TYPE,
  type MarketType,
  type SelectionType,
  type Specifiers,
} from './marketType';

export type MarketState = 'OPEN' | 'SUSPENDED' | 'RESULTED';

export type MarketSelection = {
  id: string;
  type: SelectionType;
  /** The true chance; `mood` is how far the price has wandered from it, as a factor. */
  chance: number;
  mood: number;
  price: number;
  /** The price was set by a control call and stays. */
  isPinned: boolean;
  /** It takes no bets, though its market is open. */
  isClosed: boolean;
};

export type Market = {
  id: string;
  type: MarketType;
  order: number;
  specifiers: Specifiers;
  state: MarketState;
  /** Suspended by a control call or for good: the end of a goal's suspension does not open it. */
  isHeld: boolean;
  /** Lists show it; the others come with the event's details only. */
  isListed: boolean;
  selections: MarketSelection[];
};

export function createMarkets(event: OfferEvent, types: MarketType[]): Market[] {
  const markets: Market[] = [];
  for (const type of types) {
    const choices = Array.isArray(type.selections) ? type.selections : type.selections(event);
    const isBase = types.length === 1 || event.sport.baseMarkets.includes(type.id);
    for (const specifiers of type.lines?.(event) ?? [{}]) {
      const line = Object.entries(specifiers).map(([name, value]) => `#${name}=${value}`);
      markets.push({
        id: `${event.id}#${type.id}${line.join('')}`,
        type,
        order: markets.length + 1,
        specifiers,
        state: 'OPEN',
        isHeld: false,
        isListed: isBase || type.id === MARGIN_ZERO_TYPE,
        selections: choices.map((choice) => ({
          id: choice.id,
          type: choice,
          chance: 0,
          mood: 1,
          price: 0,
          isPinned: false,
          isClosed: false,
        })),
      });
    }
  }
  return markets;
}

export function listedMarkets(event: OfferEvent) {
  return event.markets.filter((market) => market.isListed);
}

export function marginZeroMarketOf(event: OfferEvent) {
  return event.markets.find((market) => market.type.id === MARGIN_ZERO_TYPE);
}

export function marketCountOf(event: OfferEvent) {
  return event.markets.filter((market) => market.state !== 'RESULTED').length;
}

/** The state as a customer meets it: nothing is open while the feed is down. */
export function statusOf(
  event: OfferEvent,
  { state }: Market,
  selection?: MarketSelection,
): MarketState {
  return state === 'OPEN' && (!event.isFeedUp || selection?.isClosed) ? 'SUSPENDED' : state;
}

/** The name of the market, or of one of its selections, with the template filled in. */
export function nameIn(event: OfferEvent, market: Market, selection?: MarketSelection): Words {
  const { specifiers } = market;
  function valueOf(_: string, key: string) {
    if (key === 'player')
      return event.players.find(({ id }) => id === specifiers.player)?.name ?? '';
    if (key === '(0-hcp)') return String(0 - Number(specifiers.hcp));
    return specifiers[key] ?? event.competitors[Number(key.at(-1)) - 1]?.name ?? '';
  }
  const template = (selection ?? market).type.name;
  return inEachLanguage((language) => template[language].replace(/\{(.+?)\}/g, valueOf));
}
