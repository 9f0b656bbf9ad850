export { DEFAULT_LANGUAGE, type Language } from './language';
export { getLanguage, hasText, i18n, type Translate, translate, translatorOf } from './translate';
export { useLanguage, useRazoruzuTranslation } from './useRazoruzuTranslation';
