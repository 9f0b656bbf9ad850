export { DEFAULT_LANGUAGE, type Language, STORAGE_LANGUAGE_KEY } from './language';
export { getLanguage, hasText, i18n, type Translate, translate } from './translate';
export { useLanguage, useRazoruzuTranslation } from './useRazoruzuTranslation';
