import { useCallback, useState } from 'react';
import { LiveChatLoadStatus, useLiveChatStore } from '@/app/liveChat';
import { isWebApp } from '@/kit/runMode';

const { IDLE, LOADING, READY, UNAVAILABLE } = LiveChatLoadStatus;

/** Asks for the support chat and tells whether it is being shown. */
export async function openLiveChatWithLoading(): Promise<boolean> {
  const { loadStatus, openLiveChat } = useLiveChatStore.getState();
  openLiveChat();
  // Only the web build's chat has to load before it can be shown.
  if (!isWebApp || loadStatus === READY) return true;
  return loadStatus !== UNAVAILABLE && (await hasLoaded());
}

function hasLoaded(): Promise<boolean> {
  return new Promise((resolve) => {
    const stop = useLiveChatStore.subscribe(({ loadStatus }, before) => {
      if (loadStatus === before.loadStatus || loadStatus === IDLE || loadStatus === LOADING) return;
      stop();
      resolve(loadStatus === READY);
    });
  });
}

export function useLiveChatTrigger() {
  const [isLoading, setIsLoading] = useState(false);
  const isOffered = useLiveChatStore((chat) => chat.isOffered);

  const openLiveChat = useCallback(async () => {
    if (!isWebApp) return openLiveChatWithLoading();
    setIsLoading(true);
    return openLiveChatWithLoading().finally(() => setIsLoading(false));
  }, []);

  return { isLoading, isOffered, openLiveChat };
}
