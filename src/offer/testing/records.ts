/*
 * Builds offer records for tests out of defaults that the caller may override. Ids follow from
 * numbers and types, so a test can work out an id without looking it up, and item() uses market()
 * for its default markets.
 */
import type { MarketType } from '../market-types/schemas';
import type { EventItem, MarketRecord, WireEvent } from '../records/eventItem';

export const eventId = (number: number) => `of#op:match:${number}`;

export const name = (text: string, localizedName: Record<string, string> = {}) => ({
  name: text,
  localizedName,
});

/** A market of the first event, with one selection for each price. */
export function market(
  type: string,
  prices: number[],
  fields: Partial<MarketRecord> = {},
): MarketRecord {
  // The total joins the id so that two lines of one market type stay apart: type "18" with total
  // "2.5" ends in "#18#total=2.5". Without a total the id ends at the type.
  const total = fields.specifierValues?.total;
  return {
    id: `${eventId(1)}#${type}${total ? `#total=${total}` : ''}`,
    marketType: type,
    state: 'OPEN',
    orderNumber: Number(type),
    selections: prices.map((price, index) => ({
      id: String(index + 1),
      name: name(`Pick ${index + 1}`),
      price,
      isActive: true,
    })),
    ...fields,
  };
}

/** An entry of the dictionary. */
export function marketType(fields: Partial<MarketType>, renderingStrategy = 'default'): MarketType {
  // `fields` goes over the defaults one level deep: giving `properties` replaces the whole object,
  // `renderingStrategy` included.
  return {
    _id: '1',
    n: '',
    lc: {},
    sportId: '1',
    description: '',
    specialArguments: [],
    alternativeNames: {},
    selections: {},
    properties: {
      renderingStrategy,
      nameForEach: false,
      renderingCombineMultiplePlayers: false,
      renderingHideInactiveSelections: false,
    },
    ...fields,
  };
}

/** A prematch football match of the competition "league". */
export function item(number: number, { fixture, ...fields }: Partial<WireEvent> = {}): EventItem {
  // The fixture is taken out of the other fields because it is merged, not replaced: overriding
  // `isLive` alone keeps the names and the start time. A given `path` still replaces the whole
  // default path.
  const id = eventId(number);
  return {
    id,
    event: {
      id,
      markets: [market('1', [2, 3, 4])],
      ...fields,
      fixture: {
        eventName: name('Iskra vs. Team X'),
        competitors: [
          { id: 'c1', name: name('Spark', { pl: 'Iskra' }), homeAway: 'HOME' },
          { id: 'c2', name: name('Team X'), homeAway: 'AWAY' },
        ],
        startTime: '2030-01-02T18:00:00Z',
        isLive: false,
        path: { sportId: '1', sportNodeId: 'soccer', competitionId: 'league' },
        ...fixture,
      },
    },
  };
}
