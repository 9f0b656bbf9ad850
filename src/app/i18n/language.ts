/*
 * Narrows a language code to one of the two that have texts, falling back to Polish, also where
 * reading the storage throws.
 */
import { storage } from '@/platform/storage';

export type Language = 'pl' | 'en';

export const DEFAULT_LANGUAGE = 'pl';
const STORAGE_LANGUAGE_KEY = 'lang';

export const toLanguage = (code: string | null): Language =>
  code === 'en' ? code : DEFAULT_LANGUAGE;

export function readStoredLanguage(): Language {
  try {
    return toLanguage(storage.getItem(STORAGE_LANGUAGE_KEY));
  } catch (error) {
    console.error(error);
    return DEFAULT_LANGUAGE;
  }
}
