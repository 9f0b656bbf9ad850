import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import type { Call } from '../frame/http/route';
import { round2 } from '../frame/numbers';
import { createSignal } from '../frame/signal';
import { type Balance, type Customer, seededCustomers } from './customer';

export type Session = {
  token: string;
  customer: Customer;
  startMs: number;
  end?: { atMs: number; reason: 'BY_USER_LOGOUT' | 'SESSION_TIMEOUT' };
};

export const SESSION_HEADER = 'x-odds-session';

/** The customers, their sessions, and what is pushed to them. */
export function createAccounts({ clock }: Frame) {
  const customers = seededCustomers(clock.now());
  const sessions: Session[] = [];
  const pushes = createSignal<{ session: Session; message: object }>();

  const sessionsOf = (customer: Customer) => sessions.filter((one) => one.customer === customer);
  const openSessionsOf = (customer: Customer) => sessionsOf(customer).filter(({ end }) => !end);
  const sessionByToken = (token: unknown) => sessions.find((one) => one.token === token);

  function push(customer: Customer, message: object) {
    for (const session of openSessionsOf(customer)) pushes.emit({ session, message });
  }

  function endSessions(customer: Customer) {
    for (const session of openSessionsOf(customer))
      session.end = { atMs: clock.now(), reason: 'SESSION_TIMEOUT' };
  }

  function changeBalance(customer: Customer, changed: Partial<Balance>) {
    Object.assign(customer.balance, changed);
    push(customer, { type: 'CUSTOMER_BALANCE', data: { balance: balanceRecord(changed) } });
  }

  return {
    customers,
    sessionsOf,
    hasSession: (customer: Customer) => openSessionsOf(customer).length > 0,
    sessionByToken,
    push,
    onPush: pushes.listen,
    byLogin: (login: string) => customers.find((one) => isSame(one.login, login)),
    /** May `owner` have this value, which only one customer can have? */
    isFree: (
      member: 'login' | 'email' | 'mobileNumber' | 'personalNumber',
      value: string,
      owner?: Customer,
    ) => customers.every((one) => one === owner || !isSame(one[member], value)),
    /** For control calls, which must name a customer who exists. */
    byId(id: number) {
      const customer = customers.find((one) => one.id === id);
      demand(customer, `no customer ${id}`);
      return customer;
    },
    openSessionOf(call: Call) {
      const session = sessionByToken(call.headers[SESSION_HEADER]);
      return session?.end ? undefined : session;
    },
    /** The customer of an open session, or one whose sign-up goes on under its own token. */
    senderOf(call: Call) {
      const token = call.headers[SESSION_HEADER];
      const session = sessionByToken(token);
      if (session) return session.end ? undefined : session.customer;
      return customers.find((one) => one.status === 'registering' && token === signUpToken(one));
    },
    startSession(customer: Customer) {
      const earlier = sessionsOf(customer).length;
      const token = earlier === 0 ? `S${customer.id}` : `S${customer.id}-${earlier + 1}`;
      const session: Session = { token, customer, startMs: clock.now() };
      sessions.push(session);
      return session;
    },
    endSessions,
    /** `asking`, whose request ends them all, is not told: its app has something to show first. */
    expireSessions(customer: Customer, asking?: Session) {
      for (const session of openSessionsOf(customer))
        if (session !== asking) pushes.emit({ session, message: { error: 'SESSION_EXPIRED' } });
      endSessions(customer);
    },
    changeBalance,
    /** Into a wallet, or out of it when the amount is negative. */
    moveMoney(customer: Customer, wallet: keyof Balance, amount: number) {
      changeBalance(customer, { [wallet]: round2(customer.balance[wallet] + amount) });
    },
  };
}

export function signUpToken({ id }: Customer) {
  return `R${id}`;
}

function isSame(one: string, other: string) {
  return one.toLowerCase() === other.toLowerCase();
}

export function balanceRecord(balance: Partial<Balance>) {
  return Object.fromEntries(
    Object.entries(balance).map(([wallet, amount]) => [wallet, { amount, currency: 'PLN' }]),
  );
}
