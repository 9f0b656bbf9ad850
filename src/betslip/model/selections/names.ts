import { DEFAULT_LANGUAGE, type Language, useLanguage } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import { type MarketType, useMarketTypes } from '@/offer/market-types';
import { decodeRefId } from '@/vocabulary';
import type { BetSlipSelection } from './schemas';

type Named = Pick<BetSlipSelection, 'refId' | 'marketName' | 'selectionName'>;
type Names = Pick<MarketType['selections'][string], 'name' | 'lc'>;

/** What the slip calls a selection and its market, in the app's language. */
export function useSelectionNames(selection: BetSlipSelection | null | undefined) {
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  return selection && namesIn(language, selection, getMarketTypeById(selection.marketTypeId));
}

/** The server names them in Polish only. What the dictionary does not know stays as it is. */
export function namesIn(language: Language, selection: Named, type: MarketType | undefined) {
  const { refId, marketName, selectionName } = selection;
  if (!type || language === DEFAULT_LANGUAGE) return { marketName, selectionName };
  const entry = ownValue(type.selections, decodeRefId(refId).selectionId);
  return {
    marketName: translateName(marketName, { name: type.n, lc: type.lc }, language),
    selectionName: entry ? translateName(selectionName, entry, language) : selectionName,
  };
}

/** Finds in "Suma goli 2.5" what fills "Suma goli {total}", and fills "Total goals {total}". */
function translateName(text: string, { name, lc }: Names, language: Language) {
  // `split` keeps what its group matches, so every second piece is a placeholder.
  const pieces = (lc[DEFAULT_LANGUAGE] || name).split(/(\{.+?\})/);
  const pattern = pieces.map((piece, index) => (index % 2 ? '(.+?)' : withoutMeaning(piece)));
  const found = new RegExp(`^${pattern.join('')}$`).exec(text);
  if (!found) return text;

  const places = pieces.filter((_, index) => index % 2);
  const translated = places.reduce(
    (template, place, index) => template.replaceAll(place, () => found[index + 1] ?? ''),
    lc[language] || name,
  );
  return translated.includes('{') ? text : translated;
}

const withoutMeaning = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
