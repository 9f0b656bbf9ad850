/*
 * Asks for the push permission through a cached query, logs the device in for the customer if it
 * is granted, and then passes the pop-up turn on.
 */
import { openSession, useUserQuery } from '../account';
import { customerIdSelector, useAuthStore } from '../auth';
import { usePassTurn } from '../popups';
import { OneSignalService } from './oneSignalService';

/** The first start-up pop-up. The cache remembers that this session has been asked. */
export function OneSignalPermission() {
  const customerId = useAuthStore(customerIdSelector);
  const { isSuccess } = useUserQuery({
    queryKey: ['oneSignalPermission'],
    failureToast: 'never',
    queryFn: async () => {
      const { isCurrent } = openSession();
      const isGranted = await OneSignalService.obtainPermission();
      if (isGranted && isCurrent()) OneSignalService.login(String(customerId));
      // A refusal ends in success too: the result records that the question was put, not its
      // answer, so the turn passes on either way.
      return true;
    },
    enabled: customerId !== undefined,
    staleTime: Infinity,
    gcTime: Infinity,
    networkMode: 'always',
  });

  usePassTurn('onesignal', isSuccess);
  return null;
}
