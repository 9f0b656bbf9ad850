import { useEffect } from 'react';
import { customerIdSelector, useAuthStore } from '@/session/store';
import { useUserQuery } from '../account';
import { useNotificationQueueStore } from '../popups';
import { OneSignalService } from './oneSignalService';

/** The first start-up pop-up. The cache remembers that this session has been asked. */
export function OneSignalPermission() {
  const customerId = useAuthStore(customerIdSelector);
  const { isSuccess } = useUserQuery({
    queryKey: ['oneSignalPermission'],
    queryFn: async () => {
      if (await OneSignalService.obtainPermission()) OneSignalService.login(String(customerId));
      return true;
    },
    enabled: customerId !== undefined,
    staleTime: Infinity,
    gcTime: Infinity,
    networkMode: 'always',
  });

  // Also when the answer comes from the cache: the queue may give this step the turn again.
  useEffect(() => {
    if (isSuccess) useNotificationQueueStore.getState().markShown('onesignal');
  }, [isSuccess]);

  return null;
}
