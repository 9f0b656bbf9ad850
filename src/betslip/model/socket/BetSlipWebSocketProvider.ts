import { WEBSOCKET_BETSLIP_CONFIG_URL } from '@/app/endpoints';
import { useBackground } from '@/kit/background';
import { useWebSocket } from '@/kit/socket';
import { useBetBuilderOfTheDayFeed } from '../builder-of-the-day/useBetBuilderOfTheDayFeed';
import { useCalculation } from '../calculation/useCalculation';
import { useBetSlipStore } from '../slip/store';
import { receiveReply, SOCKET_NAME } from './receiveReply';

/** The slip's socket and its two questions. Mounted once at the root, signed in or not. */
export function BetSlipWebSocketProvider() {
  const socket = useWebSocket({
    configUrl: WEBSOCKET_BETSLIP_CONFIG_URL,
    webSocketName: SOCKET_NAME,
    onMessage: receiveReply,
    onOpenChange(isOpen) {
      if (!isOpen) useBetSlipStore.getState().loseCalculation();
    },
    enabled: !useBackground(),
  });
  useBetBuilderOfTheDayFeed(socket);
  useCalculation(socket);
  return null;
}
