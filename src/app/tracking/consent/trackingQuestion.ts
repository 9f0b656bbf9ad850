/*
 * Asks the customer whether tracking is allowed and remembers the answer. Overlapping calls are
 * not joined here, and each would show its own alert; joinCheck in useAnalyticsConsents prevents
 * that.
 */
import { askInAlert } from '@/platform/alert';
import { getLanguage } from '../../i18n';
import { appStorage } from '../../storage';
import { APP_NAME } from '../events/social';

const STORAGE_KEY = 'APP_TRACKING_PERMISSION';

// Built in: the question comes before anything else has loaded.
const TEXTS = {
  pl: {
    message: `Pozwolić aplikacji "${APP_NAME}" na śledzenie Twojej aktywności w aplikacjach i witrynach innych firm?`,
    allow: 'Pozwól',
    deny: 'Odrzuć',
  },
  en: {
    message: `Allow "${APP_NAME}" to track your activity across other companies' apps and websites?`,
    allow: 'Allow',
    deny: "Don't allow",
  },
};

/** The stored answer, or else the customer's, which is stored. */
export async function isTrackingAllowed(): Promise<boolean> {
  const stored = await appStorage.getData(STORAGE_KEY);
  // A stored "false" is a non-empty text, so a refusal is not asked about again.
  if (stored) return stored === 'true';

  const { message, allow, deny } = getLanguage() === 'en' ? TEXTS.en : TEXTS.pl;
  const allowed = await askInAlert({
    title: APP_NAME,
    message,
    buttons: [
      { text: allow, answer: true },
      { text: deny, answer: false },
    ],
  });
  // setData swallows a failure: the answer then still counts for this call, but the question comes
  // back at the next check.
  await appStorage.setData(STORAGE_KEY, String(allowed));
  return allowed;
}
