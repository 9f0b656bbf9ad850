import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';
import { type AuthState, customerIdSelector, isSignedInSelector, useAuthStore } from '../auth';
import type { Outcome } from './outcome';

export interface MoneyRequest<Answer = unknown> {
  /** "idle": nothing has been asked, or its outcome has been seen. */
  status: 'idle' | 'running' | Outcome['status'];
  outcome?: Outcome<Answer>;
  /** Whatever helps to find out later what became of it. */
  memo?: unknown;
  /** Tells the customer the outcome. An earlier run of the app has left none. */
  tell?: () => void;
  /** The customer has had the time to read it. Until then it is told to them again once they are back. */
  isRead?: boolean;
}

interface MoneyState {
  /** Whose requests are seen: whoever is signed in, or is just being signed out. */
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

/** It has ended, and its customer cannot have read yet how. */
export const isNews = ({ tell, isRead }: MoneyRequest) => tell !== undefined && !isRead;

const isOpen = (request: MoneyRequest) =>
  request.status === 'running' || request.status === 'unknown' || isNews(request);

/** The customer does not know how it ended, and it was no clear no. */
const mayHaveMovedMoney = (request: MoneyRequest) =>
  request.memo !== undefined && isOpen(request) && request.status !== 'refused';

export const useMoneyStore = createPersistedStore<MoneyState>(
  {
    name: 'money-requests',
    // A warning too many is better than one too few.
    mayBeOld: true,
    schema: z.object({ requests: z.record(z.string(), SavedRequest) }),
    watch: ({ requests }) => requests,
    pick: ({ requests }) => ({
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
const changeCustomer = (customerId: number | undefined) =>
  useMoneyStore.setState(({ requests }) => ({ customerId, requests: select(requests, isOpen) }));
changeCustomer(customerIdSelector(useAuthStore.getState()));
useAuthStore.subscribe(customerIdSelector, changeCustomer);

function select(
  requests: MoneyState['requests'],
  isKept: (request: MoneyRequest) => boolean,
): MoneyState['requests'] {
  return Object.fromEntries(Object.entries(requests).filter(([, request]) => isKept(request)));
}

/** Nobody from the sign-out on, although the session lasts for one more turn. */
export const presentCustomerSelector = (session: AuthState) =>
  isSignedInSelector(session) ? customerIdSelector(session) : undefined;

const idOf = (customerId: number | undefined, key: string) => `${customerId ?? ''} ${key}`;

/** The request of this key as the present customer may know it. */
export const moneyRequestSelector =
  (key: string) =>
  ({ customerId, requests }: MoneyState): MoneyRequest =>
    requests[idOf(customerId, key)] ?? NONE;

/** The present customer's requests. */
export function presentRequestsSelector({ customerId, requests }: MoneyState) {
  const prefix = idOf(customerId, '');
  return Object.entries(requests)
    .filter(([id]) => id.startsWith(prefix))
    .map(([id, request]) => ({ key: id.slice(prefix.length), ...request }));
}

/** Reads and writes one request in the store, always that of the customer who sent it. */
export function openRecord(key: string) {
  const { customerId } = useMoneyStore.getState();
  const id = idOf(customerId, key);
  return {
    isForPresentCustomer: () => presentCustomerSelector(useAuthStore.getState()) === customerId,
    read: () => useMoneyStore.getState().requests[id] ?? NONE,
    write: (request: MoneyRequest) =>
      useMoneyStore.setState(({ requests }) => ({ requests: { ...requests, [id]: request } })),
    remove: () =>
      useMoneyStore.setState(({ requests }) => ({
        requests: select(requests, (request) => request !== requests[id]),
      })),
  };
}

export type MoneyRecord = ReturnType<typeof openRecord>;
