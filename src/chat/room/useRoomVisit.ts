import { useAuthStoreWithEq, userProfileSelector } from '@/app/auth';
import { CHAT_IDENTITY_KEY, CHAT_ROOM_URL } from '@/app/endpoints';
import { FEATURES, featureSelector, featureTextSelector, useFeaturesStore } from '@/app/flags';
import { isChatMissingSelector } from '@/coupons';
import { useTheme } from '@/ui/theme';
import { type PageRuns, usePageRuns } from '@/ui/web-view';
import { getChatUrl } from './chatAddress';

interface RoomVisit {
  url: string;
  /** A new one for each page: what the old one has said does not count for the next customer. */
  id: string;
  runs: PageRuns;
}

/** The page that shows a room to whoever uses the app. */
export function useRoomVisit(roomId: string): RoomVisit | 'awaited' | 'impossible' {
  const url = useChatUrl(roomId);
  const runs = usePageRuns();
  const isMissing = useFeaturesStore(isChatMissingSelector);

  if (!CHAT_ROOM_URL || isMissing) return 'impossible';
  if (!url) return 'awaited';
  return { url, id: `${runs.run} ${url}`, runs };
}

/** Nothing until the flags say which chat it is. */
function useChatUrl(roomId: string) {
  const { customerId, login } = useAuthStoreWithEq(userProfileSelector);
  const environment = useFeaturesStore(featureSelector(FEATURES.WATCHERS_ENV));
  const apiKey = useFeaturesStore(featureTextSelector(FEATURES.WATCHERS_API_KEY));
  const { dark600: background } = useTheme().theme.colors;
  if (!apiKey) return undefined;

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
