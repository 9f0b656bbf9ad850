/*
 * Lets the apps ask whether a name is free and follow a balance over a socket, and lets control
 * calls set up or inspect a customer. A control call is checked against a strict schema, then
 * applied part by part to the customer's record, with offers, messages and balances passed on to
 * the modules that own them. Balance changes reach an open socket as pushes from the shared
 * accounts, filtered by session.
 */
import { z } from 'zod';
import { type Area, command, report } from '../frame/area';
import { demand, inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import type { Call } from '../frame/http/route';
import type { Socket } from '../frame/sockets/socket';
import { balanceRecord, createAccounts } from './accounts';
import { createBonuses } from './bonuses';
import { END_STATUSES } from './bonusOffer';
import type { Customer } from './customer';
import { ok, publicRoute } from './envelope';
import { activateIfProven, BANK_ACCOUNT_STATUSES, DOCUMENT_VERDICTS, judge } from './identity';
import { LIMIT_NAMES } from './limits';
import { addMessage } from './messages';
import { MESSAGE_GROUPS } from './seededMessages';
import { createTransactions } from './transactions';

/**
 * Ties the kinds named in the app's path to members of a customer. Its keys must match
 * `uniqueKind` below, which checks the path before this is read.
 */
const UNIQUE_MEMBERS = {
  LOGIN_NAME: 'login',
  EMAIL: 'email',
  MOBILE_NUMBER: 'mobileNumber',
  PERSONAL_IDENTIFICATION_NUMBER: 'personalNumber',
} as const;

const uniqueKind = z.enum([
  'LOGIN_NAME',
  'EMAIL',
  'MOBILE_NUMBER',
  'PERSONAL_IDENTIFICATION_NUMBER',
]);
/**
 * The id may come as text or as a number: `'101'` becomes 101.
 */
const customerSchema = z.strictObject({ id: z.coerce.number<number | string>() });
const amount = z.number().min(0).optional();
const kycSchema = z.strictObject({
  emailVerified: z.boolean().optional(),
  mobileVerified: z.boolean().optional(),
  /** The verdict on all scans that the customer has sent, or on each in turn. */
  documents: z.union([z.enum(DOCUMENT_VERDICTS), z.array(z.enum(DOCUMENT_VERDICTS))]).optional(),
  bankAccountVerificationStatus: z.enum(BANK_ACCOUNT_STATUSES).optional(),
});
/**
 * Only `id` is required, and a part left out stays as it is. Where null is allowed it means
 * "none", which is not the same as leaving the part out.
 */
const changeSchema = z.strictObject({
  id: z.int(),
  balance: z
    .strictObject({
      MAIN_CUSTOMER_ACCOUNT_BALANCE: amount,
      TURNOVER_BONUS: amount,
      TURNOVER_BALANCE_FREEBET: amount,
    })
    .optional(),
  /** In PLN or minutes; null for none. */
  limits: z.partialRecord(z.enum(LIMIT_NAMES), z.int().min(1).nullable()).optional(),
  kyc: kycSchema.optional(),
  /** What becomes of those that the customer has, by `offerQueueId`. */
  offers: z.record(z.string(), z.enum(['ACTIVE', ...END_STATUSES])).optional(),
  /** New ones for the inbox. */
  messages: z
    .array(
      z.strictObject({
        group: z.enum(MESSAGE_GROUPS),
        subject: z.string(),
        body: z.string().optional(),
      }),
    )
    .optional(),
  /** Accepted or not, by container. */
  consents: z.record(z.string(), z.boolean()).optional(),
  /** Of every deposit and withdrawal; null for none. */
  paymentRefusal: z
    .strictObject({ code: z.literal([43, 57, 2006]), amount: amount })
    .nullable()
    .optional(),
});

/** Balances and their socket, and whether a name is still free. */
export function customerArea(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  const bonuses = frame.shared(createBonuses);
  const transactions = frame.shared(createTransactions);

  function isFree(call: Call) {
    const member = UNIQUE_MEMBERS[inForm(uniqueKind, call.param('kind'))];
    return ok(accounts.isFree(member, call.param('value')));
  }

  function changeIdentity(customer: Customer, kyc: z.output<typeof kycSchema>) {
    // Takes the two members that need work of their own out of `kyc`, so that `verified` holds
    // just the email and mobile flags and can be copied straight onto the identity.
    const { documents: verdict, bankAccountVerificationStatus: status, ...verified } = kyc;
    const { identity } = customer;
    Object.assign(identity, verified);
    if (verdict) {
      // Drafts have no scan to judge. A single verdict goes to all the scans; a list is matched by
      // place, so `['APPROVED', 'REJECTED']` judges the first and the second and leaves a third as
      // it was.
      const scans = identity.documents.filter((one) => one.status !== 'DRAFT');
      demand(scans.length > 0, `customer ${customer.id} has sent no document`);
      if (Array.isArray(verdict))
        for (const [place, one] of verdict.entries())
          judge(frame, customer, scans.slice(place, place + 1), one);
      else judge(frame, customer, scans, verdict);
    }
    if (status) {
      demand(identity.bankAccount, `customer ${customer.id} has no bank account`);
      identity.bankAccount.status = status;
    }
    // Comes last, when the flags, the documents and the bank account all have their new state.
    activateIfProven(customer);
  }

  const balanceSocket: Socket = {
    path: '/kelvaro/websocket/customerBalance/:token',
    onOpen(connection, param) {
      // An unknown token and a session that has ended get different errors, and neither goes on to
      // listen for pushes.
      const session = accounts.sessionByToken(param('token'));
      if (!session) return connection.send({ error: 'INVALID_SESSION' });
      if (session.end) return connection.send({ error: 'SESSION_EXPIRED' });
      const balance = balanceRecord(session.customer.balance);
      connection.send({ type: 'INITIAL_STATE', data: { offers: {}, balance } });
      // What `onPush` returns is handed to `onClose`, so listening ends with the connection.
      connection.onClose(
        accounts.onPush((push) => {
          // The listener hears of pushes for other sessions too, so it compares the session itself
          // before it sends.
          if (push.session === session) connection.send(push.message);
        }),
      );
    },
  };

  return {
    routes: [publicRoute('GET', '/customer/validators/unique/:kind/:value', isFree)],
    sockets: [balanceSocket],
    controls: {
      customer: command(
        changeSchema,
        ({
          id,
          balance,
          limits = {},
          kyc,
          offers = {},
          messages = [],
          consents = {},
          paymentRefusal,
        }) => {
          const customer = accounts.byId(id);
          // Null lifts the refusal and `undefined` leaves it alone, hence the check against
          // `undefined` instead of a plain truth test.
          if (paymentRefusal !== undefined) customer.paymentRefusal = paymentRefusal ?? undefined;
          for (const name of LIMIT_NAMES)
            if (limits[name] !== undefined) customer.limits[name] = { value: limits[name] };
          if (kyc) changeIdentity(customer, kyc);
          // Whole-number keys are walked in ascending order, however the caller wrote them. With
          // 501 to end and 503 to activate, both free bets, 501 is out of the way first.
          for (const [queueId, status] of Object.entries(offers))
            bonuses.change(customer, Number(queueId), status);
          for (const message of messages) addMessage(frame, customer, message);
          for (const [name, isAccepted] of Object.entries(consents))
            customer.consents.set(name, isAccepted);
          // Comes after the offers, whose start or end moves wallet money, so that the amounts
          // stated in the call are the ones that remain.
          if (balance) accounts.changeBalance(customer, balance);
        },
      ),
      balance: report(customerSchema, ({ id }) => accounts.byId(id).balance),
      /** All that the customer's money has done, newest first. */
      transactions: report(customerSchema, ({ id }) => transactions.of(accounts.byId(id).id)),
    },
  } satisfies Area;
}
