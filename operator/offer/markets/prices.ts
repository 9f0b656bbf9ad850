/*
 * Turns chances into prices and keeps them moving. Chances come from the forecast of match
 * endings, from the type's own function or from a draw at opening; a mood factor then lets the
 * price wander. Openings, small steps and full repricing share the same weighing and rounding. The
 * market without margin is priced last, because it copies chance and mood from the event's first
 * market.
 */
import { clamp, round2, sumOf } from '../../frame/numbers';
import type { OfferEvent } from '../event';
import type { Ending } from '../matches/match';
import { marginZeroMarketOf, type Market } from './market';

export const LOWEST_PRICE = 1.01;
export const HIGHEST_PRICE = 100;
/**
 * The inverse prices of a market add up to about this, before rounding and limits.
 */
const MARGIN = 1.06;
const MOOD_RANGE = 0.15;

export function forecastOf({ sport, match, edge }: OfferEvent) {
  return sport.rules.forecast(match, edge);
}

/** Whether every way in which the match can still end settles the market alike. */
export function isCertain(event: OfferEvent, market: Market, endings: Ending[]) {
  const { type, specifiers, selections } = market;
  if (type.isDecided) return type.isDecided(event.match, specifiers);
  // A selection without `wins` makes the market uncertain, so such a type needs `isDecided` to
  // settle early. At 2:0 every ending wins over 1.5 and none wins under, so that market is
  // certain.
  return selections.every(({ type: { wins } }) => {
    if (!wins) return false;
    const winning = endings.filter(({ home, away }) => wins(home, away, specifiers)).length;
    return winning === 0 || winning === endings.length;
  });
}

export function openPrices(event: OfferEvent) {
  const endings = forecastOf(event);
  for (const market of event.markets) {
    // The draw, squared, lies between about 0.06 and 0.38. For selections with `wins` it is
    // overwritten by weigh.
    for (const selection of market.selections)
      selection.chance =
        selection.type.chance?.(event, market.specifiers) ??
        event.priceRandom.between(0.25, 0.62) ** 2;
    weigh(market, endings);
    price(market, MARGIN);

    // Opening prices are keyed by the market's id without the event's id and the # after it, such
    // as `18#total=2.5`.
    const opening = event.plan.openingPrices?.[market.id.slice(event.id.length + 1)];
    market.selections.forEach((selection, index) => {
      const openingPrice = opening?.[index];
      // The chance follows the given price, 2.00 becoming 0.5, so that later steps start from
      // there. A missing price keeps the calculated one.
      if (openingPrice) Object.assign(selection, { price: openingPrice, chance: 1 / openingPrice });
    });
    if (event.status === 'LIVE' && isCertain(event, market, endings)) market.state = 'RESULTED';
  }
  followMainMarket(event);
}

/** Moves the main market or another one a little. Returns the markets whose prices changed. */
export function stepPrices(event: OfferEvent): Market[] {
  const random = event.priceRandom;
  const market = random.chance(0.6) ? event.markets[0] : random.pick(event.markets);
  if (market?.state !== 'OPEN') return [];
  const selection = random.pick(market.selections);
  const step = random.between(0.02, 0.06) * (random.chance(0.5) ? 1 : -1);
  // A step that would leave 0.85 to 1.15 is turned round: 1.13 + 0.04 is too far, so the mood
  // becomes 1.09.
  selection.mood += Math.abs(selection.mood + step - 1) > MOOD_RANGE ? -step : step;
  return reprice(event, [market]);
}

/** Prices the markets by how the match stands. Returns those whose prices changed. */
export function reprice(event: OfferEvent, markets: Market[]): Market[] {
  // Before kick-off the chances stay as they were opened, opening prices included; only a live
  // match is weighed anew.
  const endings = event.status === 'LIVE' ? forecastOf(event) : undefined;
  const marginZero = marginZeroMarketOf(event);
  const changed: Market[] = [];
  for (const market of markets) {
    if (market === marginZero || market.state === 'RESULTED') continue;
    if (endings) weigh(market, endings);
    if (price(market, MARGIN)) changed.push(market);
  }
  // This must follow the loop, since it copies the main market's fresh chances.
  return marginZero && followMainMarket(event) ? [...changed, marginZero] : changed;
}

function followMainMarket(event: OfferEvent) {
  const marginZero = marginZeroMarketOf(event);
  if (!marginZero || marginZero.state === 'RESULTED') return false;
  marginZero.selections.forEach((selection, index) => {
    const { chance, mood } = event.markets[0]?.selections[index] ?? selection;
    Object.assign(selection, { chance, mood });
  });
  return price(marginZero, 1);
}

function weigh({ selections, specifiers }: Market, endings: Ending[]) {
  for (const selection of selections) {
    const { wins } = selection.type;
    if (wins)
      selection.chance = sumOf(endings, (end) =>
        wins(end.home, end.away, specifiers) ? end.chance : 0,
      );
  }
}

function price({ type, selections }: Market, margin: number) {
  // Dividing by the sum makes the chances add up to 1 whatever the moods do. Open-ended selections
  // stand alone and skip this.
  const total = type.isOpenEnded ? 1 : sumOf(selections, ({ chance, mood }) => chance * mood);
  let hasChanged = false;
  for (const selection of selections) {
    // Chances 0.5, 0.3 and 0.2 give the first 1 / (0.5 × 1.06), so 1.89. From 10 up prices go in
    // halves: 12.3 becomes 12.5. The fallback catches 0 / 0.
    const exact = total / (selection.chance * selection.mood * margin) || HIGHEST_PRICE;
    const next = clamp(
      exact < 10 ? round2(exact) : Math.round(exact * 2) / 2,
      LOWEST_PRICE,
      HIGHEST_PRICE,
    );
    // A pinned price stays, though its chance still counts in the total.
    if (selection.isPinned || next === selection.price) continue;
    selection.price = next;
    hasChanged = true;
  }
  return hasChanged;
}
