import { IntlMessageFormat } from 'intl-messageformat';
import type { Language } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import { formatName, removeDynamicPlaceholders } from '@/offer/names';
import { getLocalizedName, type MarketRecord } from '@/offer/records';
import type { SelectionID, SpecifierValues } from '@/vocabulary';

/** A header stands over many events, so it calls their competitors by number. */
const COMPETITORS = { competitor1: '1', competitor2: '2' };

/** A name that needs a line, such as "Total goals {total}", goes without it. */
export function getActiveMarketName({ n, lc }: MarketType, language: Language): string {
  const template = lc[language] || n;
  return fillIn(template, language) ?? removeDynamicPlaceholders(template) ?? '';
}

/** In the order of the rows' buttons; none when one of them cannot be written. */
export function getActiveMarket({ selections }: MarketType, language: Language): string[] {
  const labels = Object.entries(selections)
    .sort(([a], [b]) => Number(a) - Number(b))
    .map(([, { name, lc }]) => fillIn(lc[language] || name, language));
  return labels.every((label) => label !== undefined) ? labels : [];
}

/** "Under 2.5" and "Over 2.5": the selections' own names, else those of the dictionary. */
export function getTotalLabels(
  { selections, specifierValues }: MarketRecord,
  type: MarketType | undefined,
  language: Language,
): string[] {
  return [...selections]
    .sort((a, b) => Number(b.id) - Number(a.id))
    .map(
      ({ id, name }) =>
        getLocalizedName(name, language) ||
        (type && getSelectionLabel(type, id, specifierValues, language)) ||
        '',
    );
}

/** "Over 2.5", by the dictionary. */
export function getSelectionLabel(
  { selections }: MarketType,
  id: SelectionID,
  specifierValues: SpecifierValues | null | undefined,
  language: Language,
): string | undefined {
  const entry = ownValue(selections, id);
  const values = { ...specifierValues, ...COMPETITORS };
  return entry && formatName(entry.lc[language] || entry.name, specifierValues, values, language);
}

function fillIn(template: string, language: Language) {
  try {
    return String(new IntlMessageFormat(template, language).format(COMPETITORS));
  } catch {
    // No fault: the template asks for something that only a single event knows.
    return undefined;
  }
}
