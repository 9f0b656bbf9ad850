import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { WEBSOCKET_BALANCE_CONFIG_URL } from '@/app/endpoints';
import { useBackground } from '@/kit/background';
import { useWebSocket } from '@/kit/socket';
import { BALANCE_SOCKET_NAME, onMessage } from './feed';
import { watchForBalance } from './watchForBalance';

/** Keeps the balances fresh while a customer is signed in and looking. The app only listens. */
export function BalanceWebSocketProvider() {
  const token = useAuthStore((session) => (isSignedInSelector(session) ? session.token : null));
  const isInBackground = useBackground();

  useWebSocket({
    configUrl: `${WEBSOCKET_BALANCE_CONFIG_URL}/${encodeURIComponent(token ?? '')}`,
    webSocketName: BALANCE_SOCKET_NAME,
    heartbeatEnabled: false,
    enabled: token !== null && !isInBackground,
    onMessage,
    watchLine: watchForBalance,
  });

  return null;
}
