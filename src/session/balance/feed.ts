import { captureException } from '@/kit/reporting';
import { endSession } from '../sign-in/endSession';
import { useBalanceStore } from './balanceStore';
import { BalanceWebSocketResponses } from './schemas';
import { useWsOffersStore } from './wsOffersStore';

export const BALANCE_SOCKET_NAME = 'BalanceWebSocketProvider';

export function onMessage(received: unknown): void {
  const { data: message, error } = BalanceWebSocketResponses.safeParse(received);
  if (error) {
    const tags = { type: `[${BALANCE_SOCKET_NAME}]` };
    captureException(error, { tags, extra: { message: received } });
    return;
  }

  switch (message.type) {
    case 'INITIAL_STATE':
      useBalanceStore.getState().setBalances(message.data.balance);
      if (message.data.offers) {
        useWsOffersStore.getState().setInitialWsOffers(message.data.offers);
      }
      break;
    case 'CUSTOMER_BALANCE':
      useBalanceStore.getState().setBalances(message.data.balance);
      break;
    case 'CUSTOMER_OFFERS':
      useWsOffersStore.getState().updateWsOffers(message.data.offers);
      break;
    case 'SESSION_EXPIRED':
      endSession();
      break;
    case 'INVALID_SESSION':
      // Whether such a token still counts is settled by the next account call.
      break;
  }
}
