/*
 * Gathers the profile, the flags and the theme's colour through hooks and passes them to
 * getChatUrl, so a change in one of them gives a new address on the next render.
 */
import { useAuthStoreWithEq, userProfileSelector } from '@/app/auth';
import { CHAT_IDENTITY_KEY, CHAT_ROOM_URL } from '@/app/endpoints';
import {
  FEATURES,
  featureSelector,
  featureTextSelector,
  getFeaturesAreLoaded,
  useFeaturesStore,
} from '@/app/flags';
import { useTheme } from '@/ui/theme';
import { getChatUrl } from './chatAddress';

/** The address of a room for whoever uses the app. Nothing until the flags say which chat it is. */
export function useChatUrl(roomId: string): string | undefined {
  const { customerId, login } = useAuthStoreWithEq(userProfileSelector);
  // Only the exact text production selects the production rooms and ids; a missing flag counts as
  // not production.
  const environment = useFeaturesStore(featureSelector(FEATURES.WATCHERS_ENV));
  const apiKey = useFeaturesStore(featureTextSelector(FEATURES.WATCHERS_API_KEY));
  const areFlagsLoaded = useFeaturesStore(getFeaturesAreLoaded);
  const { dark600: background } = useTheme().theme.colors;
  // This return stands after the hooks, which React needs in the same order on every render.
  if (!areFlagsLoaded || !CHAT_ROOM_URL) return undefined;

  return getChatUrl({
    page: CHAT_ROOM_URL,
    roomId,
    customerId,
    login,
    isProduction: environment === 'production',
    apiKey,
    identityKey: CHAT_IDENTITY_KEY,
    background,
  });
}
