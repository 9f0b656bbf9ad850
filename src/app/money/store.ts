import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';
import { customerIdSelector, useAuthStore } from '../auth';
import type { Outcome } from './outcome';

export interface MoneyRequest<Answer = unknown> {
  /** "idle": nothing has been asked, or its outcome has been seen. */
  status: 'idle' | 'running' | Outcome['status'];
  outcome?: Outcome<Answer>;
  /** Whatever helps to find out later what became of it. */
  memo?: unknown;
  /** Moments of this run of the app: `performance.now()`. */
  pressedAt?: number;
  endedAt?: number;
}

interface MoneyState {
  /** Who learns the outcomes: whoever is signed in, or was until a moment ago. */
  customerId?: number;
  requests: Readonly<Record<string, MoneyRequest>>;
}

const NONE: MoneyRequest = { status: 'idle' };

// The app may have been ended between a request and its answer.
const SavedRequest = z.object({ memo: z.unknown() }).transform(({ memo }): MoneyRequest => ({
  status: 'unknown',
  outcome: { status: 'unknown' },
  memo,
}));

const mayHaveMovedMoney = ({ status, memo }: MoneyRequest) =>
  memo !== undefined && (status === 'running' || status === 'unknown');

export const useMoneyStore = createPersistedStore<MoneyState>(
  {
    name: 'money-requests',
    schema: z.object({
      customerId: z.number().optional(),
      requests: z.record(z.string(), SavedRequest),
    }),
    watch: ({ customerId, requests }) => ({ customerId, requests }),
    pick: ({ customerId, requests }) => ({
      customerId,
      requests: Object.fromEntries(
        Object.entries(requests)
          .filter(([, request]) => mayHaveMovedMoney(request))
          // The error of an outcome would bring the whole request along, with the session's token.
          .map(([id, { memo }]) => [id, { memo }]),
      ),
    }),
  },
  () => ({ requests: {} }),
);

/** The next session starts without the outcomes of the last one, unless they are still open. */
function beginSession(customerId: number | undefined) {
  if (customerId === undefined) return;
  useMoneyStore.setState(({ requests }) => ({
    customerId,
    requests: select(requests, ({ status }) => status === 'running' || status === 'unknown'),
  }));
}
beginSession(customerIdSelector(useAuthStore.getState()));
useAuthStore.subscribe(customerIdSelector, beginSession);

function select(
  requests: MoneyState['requests'],
  isKept: (request: MoneyRequest) => boolean,
): MoneyState['requests'] {
  return Object.fromEntries(Object.entries(requests).filter(([, request]) => isKept(request)));
}

const idOf = (customerId: number | undefined, key: string) => `${customerId ?? ''} ${key}`;

/** The request of this key as the present customer may know it. */
export const moneyRequestSelector =
  (key: string) =>
  ({ customerId, requests }: MoneyState): MoneyRequest =>
    requests[idOf(customerId, key)] ?? NONE;

/** The present customer's requests in this state, by key. */
export const requestsInSelector =
  (state: MoneyRequest['status']) =>
  ({ customerId, requests }: MoneyState) => {
    const prefix = idOf(customerId, '');
    return Object.entries(requests)
      .filter(([id, { status }]) => id.startsWith(prefix) && status === state)
      .map(([id, { memo }]) => ({ key: id.slice(prefix.length), memo }));
  };

/** Reads and writes one request in the store, always that of the customer who sent it. */
export function openRecord(key: string) {
  const { customerId } = useMoneyStore.getState();
  const id = idOf(customerId, key);
  return {
    isForPresentCustomer: () => useMoneyStore.getState().customerId === customerId,
    read: () => useMoneyStore.getState().requests[id] ?? NONE,
    write: (request: MoneyRequest) =>
      useMoneyStore.setState(({ requests }) => ({ requests: { ...requests, [id]: request } })),
    remove: () =>
      useMoneyStore.setState(({ requests }) => ({
        requests: select(requests, (request) => request !== requests[id]),
      })),
  };
}
