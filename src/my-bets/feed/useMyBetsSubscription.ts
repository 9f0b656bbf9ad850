import { useState } from 'react';
import { tokenSelector, useAuthStore } from '@/app/auth';
import { WEBSOCKET_MYBETS_CONFIG_URL } from '@/app/endpoints';
import { useBackground } from '@/kit/background';
import { useFocusEffect, useIsFocused } from '@/kit/focus';
import { useLatest } from '@/kit/hooks';
import { type SocketAccess, useWebSocket } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import { myBetsHasDataSelector, myBetsIsLoadingSelector } from '../model/selectors';
import { useMyBetsStore } from '../model/store';
import { MY_BETS_SOCKET_NAME, onMyBetsWebSocketMessage } from './onMyBetsWebSocketMessage';
import type { BetsFilter } from './questions';
import { createSubscription } from './subscription';

interface Options extends Omit<BetsFilter, 'token'> {
  /** Runs when the list loses focus or goes, not when its filter changes. */
  onCleanup?: () => void;
}

/** Keeps the store filled with the customer's bets. The socket is open only while they are seen. */
export function useMyBetsSubscription({ tabStatus, dateFrom, dateTo, onCleanup }: Options) {
  const token = useAuthStore(tokenSelector);
  const subscription = useSubscription(Boolean(token));
  const latestCleanup = useLatest(onCleanup);

  useFocusEffect(() => {
    if (token) subscription.show({ tabStatus, dateFrom, dateTo, token });
    else subscription.leave();
  }, [subscription, tabStatus, dateFrom, dateTo, token]);

  useFocusEffect(() => {
    const stopWatching = useMyBetsStore.subscribe(
      (state) => state.needsRefetch,
      (isNeeded) => isNeeded && subscription.refetch(),
    );
    const leave = () => {
      stopWatching();
      latestCleanup.current?.();
      subscription.leave();
    };
    return leave;
  }, [subscription, latestCleanup]);

  return {
    isLoading: useMyBetsStore(myBetsIsLoadingSelector),
    hasData: useMyBetsStore(myBetsHasDataSelector(tabStatus)),
    loadMore: subscription.nextPage,
  };
}

function useSubscription(isSignedIn: boolean) {
  // The socket tells the subscription when it opens, and the subscription writes to the socket.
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
  const [subscription] = useState(() =>
    createSubscription({ send: socket.sendMessage, createId: generateUUID4, now: Date.now, after }),
  );
  return subscription;
}

function after(delayMs: number, run: () => void) {
  const timer = setTimeout(run, delayMs);
  return () => clearTimeout(timer);
}
