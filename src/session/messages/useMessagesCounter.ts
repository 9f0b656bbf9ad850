/*
 * Supplies the number of unread messages to the badge, asking the server only when the feature is
 * on and the customer is signed in.
 */
import { askAccount, useUserQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { MessagesCounter } from './schemas';

export const MESSAGES_COUNTER_KEY = 'messages_counter';

/** Nothing while the number is not known; 0 when the badge is switched off. */
export function useMessagesCounter(): number | undefined {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.UNREAD_MESSAGES_BADGE_ENABLED));
  const { data } = useUserQuery({
    queryKey: [MESSAGES_COUNTER_KEY],
    failureToast: 'never',
    queryFn: () => askAccount('/notification/count', MessagesCounter),
    enabled: isOn && isSignedIn,
  });
  // Disabling a query stops its requests but does not clear data it already has, so the
  // switched-off case is answered here and not left to the query.
  return isOn ? data : 0;
}
