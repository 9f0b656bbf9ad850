/*
 * Decides whether a customer whose identity is settled may enter, then opens a session. Password
 * sign-in and the last step of a sign-up both end here, so they share these checks. The account's
 * status comes first, then the used-up play time, and only then is a session started and watched.
 */
import { z } from 'zod';
import type { Frame } from '../frame/frame';
import { type Answer, withHeaders } from '../frame/http/route';
import { createAccounts, SESSION_HEADER, signUpToken } from './accounts';
import type { Customer } from './customer';
import { ok, refusal } from './envelope';
import { timeRefusal, watchPlayTime } from './playTime';

/**
 * A status without an entry, such as `temporary`, lets the customer in.
 */
const REFUSALS: Partial<Record<Customer['status'], (customer: Customer) => Answer>> = {
  blocked: () => refusal(475, 'Account is blocked'),
  'self-excluded': () => refusal(486, 'Account is blocked by the customer'),
  closed: () => refusal(458, 'Account is not active'),
  // Carries the id and token the app needs to resume the sign-up.
  registering: (customer) =>
    refusal(807, 'Not fully registered', {
      customerId: customer.id,
      token: signUpToken(customer),
    }),
};

/** How the app says where a sign-in or a sign-up comes from. */
export const deviceForm = {
  browser: z.enum(['undefined', 'chrome', 'mozilla', 'firefox', 'opera', 'safari', 'microsoft']),
  channel: z.literal('androidApp'),
  device: z.literal('phone'),
};

/** Lets in a customer who has proven who they are, unless their account forbids it. */
export function signIn(frame: Frame, customer: Customer): Answer {
  const refuse = REFUSALS[customer.status];
  if (refuse) return refuse(customer);
  const timeCode = timeRefusal(frame, customer);
  if (timeCode) return refusal(timeCode, 'The session time limit is reached');
  const session = frame.shared(createAccounts).startSession(customer);
  // Sets a timer for the time left: with a limit of 60 minutes and 45 played it fires in 15, then
  // looks again if a session is still open.
  watchPlayTime(frame, customer);
  const record = {
    mobileNumber: customer.mobileNumber,
    language: 'pl',
    currencyCode: 'PLN',
    balance: customer.balance.MAIN_CUSTOMER_ACCOUNT_BALANCE,
    sessionStart: session.startMs,
    login: customer.login,
    firstName: customer.firstName,
    lastName: customer.lastName,
    countryCode: 'PL',
    email: customer.email,
    accountStatus: 1,
    customerId: customer.id,
  };
  // The session token travels in a header, not in the record.
  return withHeaders(ok(record), { [SESSION_HEADER]: session.token });
}
