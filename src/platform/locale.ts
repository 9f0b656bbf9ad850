import { getLocales } from 'expo-localization';

/** The device's first language, such as "pl-PL"; the app's own language is a separate choice. */
export function getDeviceLocale(): string {
  return getLocales()[0].languageTag;
}
