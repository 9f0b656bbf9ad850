import english from 'i18n-iso-countries/langs/en.json';
import polish from 'i18n-iso-countries/langs/pl.json';
import type { Language } from './i18n';

/** Where most customers come from. */
const PRIORITY_CODES = ['PL', 'UA', 'BY', 'GE', 'KZ', 'UZ', 'AM', 'MD', 'AZ'];

const NAMES: Record<Language, Record<string, string | string[]>> = {
  pl: polish.countries,
  en: english.countries,
};

/** The country of an ISO code; a code without a name stands for itself. */
export function nameCountry(code: string, language: Language): string {
  // Of several names, the official one comes first.
  return [NAMES[language][code]].flat()[0] ?? code;
}

/** Names by ISO code, in the order in which a list shows them. */
export function listCountries(language: Language): Record<string, string> {
  const { compare } = new Intl.Collator(language);
  const countries = Object.keys(NAMES[language])
    .map((code) => ({ code, name: nameCountry(code, language) }))
    .sort((a, b) => rankOf(a.code) - rankOf(b.code) || compare(a.name, b.name));
  return Object.fromEntries(countries.map(({ code, name }) => [code, name]));
}

function rankOf(code: string): number {
  const index = PRIORITY_CODES.indexOf(code);
  return index < 0 ? PRIORITY_CODES.length : index;
}
