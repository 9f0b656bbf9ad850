import { useEffect } from 'react';
import { useLanguage } from '@/app/i18n';
import { useNativeActiveScreen } from '@/app/router';
import { keepTrying } from '@/kit/keepTrying';
import { getQueryClient } from '@/kit/query';
import { detailsQuery } from './query';

/**
 * Sees to it that the names arrive in the end: after a failure it also asks at once when another
 * screen opens. The readers never ask again, since every row is one.
 */
export function SportHierarchyDetailsLoader() {
  const language = useLanguage();
  const screen = useNativeActiveScreen();
  useEffect(
    () => keepTrying(() => getQueryClient().fetchQuery(detailsQuery(language))),
    [language, screen],
  );
  return null;
}
