import { createInstance } from 'i18next';
import ICU from 'i18next-icu';
import { ownValue } from '@/kit/data';
import { markPageLanguage } from '@/platform/pageMarks';
import { en } from '@/texts/en';
import { pl } from '@/texts/pl';
import { DEFAULT_LANGUAGE, type Language, readStoredLanguage, toLanguage } from './language';
import { providePluralRules } from './pluralRules';
import { tieNumbers, tieShortWords } from './tieWords';

/** Of several keys the first with a text is used. What is no key comes back as it stands. */
export type Translate = (key: string | readonly string[], values?: object) => string;

const MESSAGE_SYNTAX = /[{}<']/;

providePluralRules();

let tiedEnglish: ReturnType<typeof tieNumbers> | undefined;

// The texts are part of the bundle and storage reads at once, so the first render has them.
export const i18n = createInstance().use(ICU);
i18n.on('languageChanged', markPageLanguage);
void i18n.init({
  lng: readStoredLanguage(),
  fallbackLng: DEFAULT_LANGUAGE,
  resources: {
    pl: tieShortWords(tieNumbers(pl)),
    // Read when the first English text is needed, which most customers never see.
    get en() {
      return (tiedEnglish ??= tieNumbers(en));
    },
  },
  ns: Object.keys(pl),
  keySeparator: false,
  initAsync: false,
});

export const getLanguage = () => toLanguage(i18n.language);

export function hasText(key: string): boolean {
  const colon = key.indexOf(':');
  const namespace = colon > 0 ? ownValue<object>(pl, key.slice(0, colon)) : undefined;
  return namespace !== undefined && Object.hasOwn(namespace, key.slice(colon + 1));
}

export function translatorOf(language: Language): Translate {
  return (key, values) => {
    const keys = typeof key === 'string' ? [key] : key;
    const known = keys.find(hasText);
    if (known === undefined) return keys.at(-1) ?? '';
    // Split here: some keys hold a second ":", which the engine would cut at as well.
    const colon = known.indexOf(':');
    const [ns, inner] = [known.slice(0, colon), known.slice(colon + 1)];
    // Most texts have nothing to fill in: they need neither the formatter nor its costly `Intl`.
    const text: unknown = i18n.getResource(language, ns, inner);
    if (typeof text === 'string' && !MESSAGE_SYNTAX.test(text)) return text;
    return i18n.t(inner, { ...values, ns, nsSeparator: false, lng: language });
  };
}

/** For code outside components, in the language of the moment. */
export const translate: Translate = (key, values) => translatorOf(getLanguage())(key, values);
