import dayjs from 'dayjs';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import type { TabStatus } from '../model/vocabulary';

export interface BetsFilter {
  tabStatus: TabStatus;
  /** The days of placing; they narrow only the completed bets. A missing one is now. */
  dateFrom?: string;
  dateTo?: string;
  token: string;
}

export interface Page {
  from: number;
  betSlipsLimit: number;
}

export const WebSocketMessages = {
  myBetsWithStatus(subscriptionId: string, filter: BetsFilter, page: Page, now: number) {
    const { tabStatus: status, dateFrom = now, dateTo = now, token } = filter;
    const placed = status === MY_BET_TAB_STATUS.COMPLETED && {
      placeTimeFrom: dayjs(dateFrom).toISOString(),
      // The filter's dates are midnights, and the last day counts whole.
      placeTimeTo: dayjs(dateTo).add(1, 'day').toISOString(),
    };
    const filters = { betSlipsLimit: page.betSlipsLimit, from: page.from, status, ...placed };
    return JSON.stringify({ filters, subscriptionId, token });
  },
  qUnsubscribe: (subscriptionId: string) =>
    JSON.stringify({ subscriptionId, type: 'Q_UNSUBSCRIBE' }),
  /** Ends every question of the connection. */
  unsubscribe: 'unsubscribe',
};
