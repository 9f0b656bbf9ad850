import dayjs from 'dayjs';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import type { TabStatus } from '../model/vocabulary';

export interface BetsFilter {
  tabStatus: TabStatus;
  /**
   * When the completed bets were placed. An end of the range that the customer has not chosen moves
   * with the clock: the last months, until now.
   */
  dateFrom?: string;
  dateTo?: string;
  lastMonths?: number;
  token: string;
}

export interface Page {
  from: number;
  betSlipsLimit: number;
}

export const WebSocketMessages = {
  myBetsWithStatus(subscriptionId: string, filter: BetsFilter, page: Page, now: number) {
    const { tabStatus: status, dateFrom, dateTo = now, lastMonths = 1, token } = filter;
    const placed = status === MY_BET_TAB_STATUS.COMPLETED && {
      placeTimeFrom: dayjs(dateFrom ?? dayjs(now).subtract(lastMonths, 'month')).toISOString(),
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
