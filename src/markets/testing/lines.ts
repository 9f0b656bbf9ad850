/*
 * Builds market records and market type entries for tests, with defaults that a test overrides
 * where it matters. The ids follow from the arguments, so equal arguments give the same market id
 * and a test can send an update for a market it showed earlier.
 */
import type { MarketType } from '@/offer/market-types';
import type { MarketRecord } from '@/offer/records';
import { eventId, name } from '@/offer/testing/records';

/** An open market of the first event. Its selections are "1", "2"... under the given names. */
export function line(
  marketType: string,
  specifierValues: Record<string, string> = {},
  { names = ['Over', 'Under'], ...fields }: Partial<MarketRecord> & { names?: string[] } = {},
): MarketRecord {
  // Type "68" with a total of 2.5 and a period of 2 gets an id ending in "#68#total=2.5#period=2".
  // The order of the keys counts, and fields passed by the test are spread last, so they can
  // replace even the id.
  const pieces = Object.entries(specifierValues).map(([key, value]) => `#${key}=${value}`);
  return {
    id: `${eventId(1)}#${marketType}${pieces.join('')}`,
    marketType,
    state: 'OPEN',
    name: name(`Market ${marketType}`),
    specifierValues,
    selections: names.map((text, index) => ({
      id: String(index + 1),
      typeId: String(index + 1),
      name: name(text),
      price: 2 + index,
      isActive: true,
    })),
    ...fields,
  };
}

/** An entry of the dictionary; `templates` are the names of its selections, by id. */
export function marketType(
  id: string,
  properties: Partial<MarketType['properties']> = {},
  templates: Record<string, string> = {},
): MarketType {
  // The translations are left empty, so names fall back to the template text unless a test fills
  // them in.
  const entryOf = (text: string) => ({ name: text, lc: {}, alternativeNames: {} });
  return {
    _id: id,
    n: `Type ${id}`,
    lc: { pl: `Typ ${id}` },
    sportId: '1',
    description: '',
    specialArguments: [],
    alternativeNames: {},
    selections: Object.fromEntries(
      Object.entries(templates).map(([key, text]) => [key, entryOf(text)]),
    ),
    properties: {
      nameForEach: false,
      renderingCombineMultiplePlayers: false,
      renderingHideInactiveSelections: false,
      ...properties,
    },
  };
}
