import { DEFAULT_LANGUAGE, type Language, useLanguage } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import type { MarketID, SelectionID } from '@/vocabulary';
import type { MarketType } from './schemas';
import { useMarketTypes } from './useMarketTypes';

/** A selection as the slip and the home page's tips get it: with its names in Polish only. */
interface Named<Name> {
  marketId: MarketID;
  selectionId: SelectionID;
  marketName: Name;
  selectionName: Name;
}
type Names = Pick<MarketType['selections'][string], 'name' | 'lc'>;

/** Gives such a selection's names in the app's language, by the dictionary. */
export function useNamesInLanguage() {
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  return <Name extends string | null>(selection: Named<Name>) => {
    // `of#op:match:1001#18#total=2.5` is of type 18.
    const typeId = selection.marketId.split('#')[2] ?? '';
    return namesIn(language, selection, getMarketTypeById(typeId));
  };
}

/** What the dictionary does not know stays as it is. */
export function namesIn<Name extends string | null>(
  language: Language,
  { selectionId, marketName, selectionName }: Named<Name>,
  type: MarketType | undefined,
): Pick<Named<Name | string>, 'marketName' | 'selectionName'> {
  if (!type || language === DEFAULT_LANGUAGE) return { marketName, selectionName };
  const entry = ownValue(type.selections, selectionId);
  return {
    marketName: marketName && translateName(marketName, { name: type.n, lc: type.lc }, language),
    selectionName:
      selectionName && entry ? translateName(selectionName, entry, language) : selectionName,
  };
}

/** Finds in "Suma goli 2.5" what fills "Suma goli {total}", and fills "Total goals {total}". */
function translateName(text: string, { name, lc }: Names, language: Language) {
  // `split` keeps what its group matches, so every second piece is a placeholder.
  const pieces = (lc[DEFAULT_LANGUAGE] || name).split(/(\{.+?\})/);
  const pattern = pieces.map((piece, index) =>
    index % 2 ? fillingOf(piece) : withoutMeaning(piece),
  );
  const found = new RegExp(`^${pattern.join('')}$`).exec(text);
  if (!found) return text;

  const placeholders = pieces.filter((_, index) => index % 2);
  const translated = placeholders.reduce(
    (template, placeholder, index) =>
      template.replaceAll(placeholder, () => found[index + 1] ?? ''),
    lc[language] || name,
  );
  return translated.includes('{') ? text : translated;
}

/** Only names have blanks: else "Powyżej 1.5 strzału" would read "Over 1.5 strzału". */
const fillingOf = (placeholder: string) =>
  /^\{(competitor|player|server|event)/.test(placeholder) ? '(.+?)' : String.raw`(\S+)`;

const withoutMeaning = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
