import { createStore } from '@/kit/state';
import type { Language } from './language';
import { getLanguage, i18n, translatorOf } from './translate';

// A new `t` for each language, so that whatever was worked out with the old one is done again.
function translationNow() {
  const language = getLanguage();
  return { t: translatorOf(language), i18n: { language }, ready: true };
}

const useTranslationStore = createStore(translationNow);
i18n.on('languageChanged', () => useTranslationStore.setState(translationNow()));

export function useRazoruzuTranslation() {
  return useTranslationStore();
}

export function useLanguage(): Language {
  return useTranslationStore((state) => state.i18n.language);
}
