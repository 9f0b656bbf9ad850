import { useEffect, useState } from 'react';
import { tokenSelector, useAuthStore } from '@/app/auth';
import { WEBSOCKET_MYBETS_CONFIG_URL } from '@/app/endpoints';
import { useSentBetsStore } from '@/betslip/model';
import { useBackground } from '@/kit/background';
import { useFocusEffect, useIsFocused } from '@/kit/focus';
import { useLatest } from '@/kit/hooks';
import { type SocketAccess, useWebSocket } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import { myBetsHasDataSelector, myBetsIsLoadingSelector } from '../model/selectors';
import { clearMyBetItems, useMyBetsStore } from '../model/store';
import { MY_BETS_SOCKET_NAME, onMyBetsWebSocketMessage } from './onMyBetsWebSocketMessage';
import type { BetsFilter } from './questions';
import { createSubscription } from './subscription';

interface Options extends Omit<BetsFilter, 'token'> {
  /** Runs when the list loses focus or goes, not when its filter changes. */
  onCleanup?: () => void;
}

/** Keeps the store filled with the customer's bets. The socket is open only while they are seen. */
export function useMyBetsSubscription(options: Options) {
  const { tabStatus, dateFrom, dateTo, lastMonths, onCleanup } = options;
  const token = useAuthStore(tokenSelector);
  const subscription = useSubscription(Boolean(token));
  const latestCleanup = useLatest(onCleanup);

  useFocusEffect(() => {
    if (token) subscription.show({ tabStatus, dateFrom, dateTo, lastMonths, token });
    else subscription.leave();
  }, [subscription, tabStatus, dateFrom, dateTo, lastMonths, token]);

  // The bets outlast the list's focus, but neither the list nor the session.
  useEffect(() => () => clearMyBetItems(), [token]);

  useFocusEffect(() => {
    const stops = [
      useMyBetsStore.subscribe(
        (state) => state.needsRefetch,
        (isNeeded) => isNeeded && subscription.refetch(),
      ),
      // A new bet is not pushed.
      useSentBetsStore.subscribe(() => subscription.refetch()),
    ];
    const leave = () => {
      for (const stop of stops) stop();
      latestCleanup.current?.();
      subscription.leave();
    };
    return leave;
  }, [subscription, latestCleanup]);

  return {
    isLoading: useMyBetsStore(myBetsIsLoadingSelector),
    hasData: useMyBetsStore(myBetsHasDataSelector(tabStatus)),
    loadMore: subscription.nextPage,
    askAgain: subscription.refetch,
  };
}

function useSubscription(isSignedIn: boolean) {
  // The compiler cannot handle the circle: the socket tells the subscription when it opens, and the
  // subscription writes to the socket.
  'use no memo';
  const isFocused = useIsFocused();
  const isBackground = useBackground();
  const socket: SocketAccess = useWebSocket({
    configUrl: WEBSOCKET_MYBETS_CONFIG_URL,
    webSocketName: MY_BETS_SOCKET_NAME,
    enabled: isSignedIn && isFocused && !isBackground,
    onMessage: onMyBetsWebSocketMessage,
    onOpenChange: (isOpen) => subscription.connectionChanged(isOpen),
  });
  const [subscription] = useState(() => createSubscription({ send: socket.sendMessage, ...TOOLS }));
  return subscription;
}

const TOOLS = { createId: generateUUID4, now: () => Date.now(), after };

function after(delayMs: number, run: () => void) {
  const timer = setTimeout(run, delayMs);
  return () => clearTimeout(timer);
}
