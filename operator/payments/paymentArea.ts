/*
 * Answers the app's payment calls: the list of providers, a check before a payment, the payment
 * itself and the status of a transfer. `initialize` checks for a refusal and starts nothing;
 * `process` repeats the check and then starts the transfer. A BLIK deposit ends by the clock,
 * while another deposit sends the customer to the provider's page. The transactions and transfers
 * come from `frame.shared`, through which the provider's page reaches the same transfers.
 */
import { z } from 'zod';
import type { Session } from '../account/accounts';
import type { Customer } from '../account/customer';
import { ok, refusal, signedInRoute } from '../account/envelope';
import { createTransactions } from '../account/transactions';
import { type Area, command } from '../frame/area';
import { SECOND } from '../frame/clock';
import { demand, inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import { isBlik, type Provider, providerRecords, PROVIDERS } from './providers';
import { paidDeposits, type Refusal, refusalOf } from './refusals';
import { createTransfers, END_STATUSES, OPEN_STATUSES } from './transfers';

/**
 * Three outcomes for a BLIK code: this one succeeds after four seconds, `WRONG_CODE` is turned
 * down at once without a transfer, and any other six digits start a transfer that is declined
 * after four seconds.
 */
const RIGHT_CODE = '123456';
const WRONG_CODE = '000000';
const BLIK_MS = 4 * SECOND;

/**
 * The fields common to all the forms. The amount may be as low as 0 here, so that too small a sum
 * reaches `refusalNow` and gets a proper refusal instead of failing as a malformed form.
 */
const transaction = {
  providerId: z.literal(PROVIDERS.map(({ id }) => id)),
  transactionAmount: z.number().min(0),
  transactionCurrency: z.literal('PLN'),
};
const transactionSchema = z.strictObject(transaction);
/**
 * The strict object matters for telling the forms apart: a deposit must have `callbackUrl`, and a
 * withdrawal that has one is rejected.
 */
const depositSchema = z.strictObject({
  callbackUrl: z.url().endsWith('/profile/deposit'),
  voucherCode: z
    .string()
    .regex(/^\d{6}$/)
    .optional(),
  additionalData: z.literal('{"regulationAccept":"true"}'),
  ...transaction,
});
/**
 * A missing `bank` still passes the form, because `process` answers that case itself with
 * `success: false`.
 */
const withdrawalSchema = z.strictObject({
  bank: z
    .strictObject({
      accountId: z.int().optional(),
      accountNumber: z.string().optional(),
      accountType: z.int().optional(),
      bankId: z.int().optional(),
      bankName: z.string().optional(),
      accountOwnerName: z.string().optional(),
    })
    .optional(),
  ...transaction,
});

export function paymentArea(frame: Frame) {
  const transactions = frame.shared(createTransactions);
  const transfers = frame.shared(createTransfers);

  // Takes the transactions and the time afresh at each call, so `process` can refuse what
  // `initialize` let through a moment earlier.
  const refusalNow = (customer: Customer, provider: Provider, amount: number) =>
    refusalOf({
      customer,
      provider,
      amount,
      transactions: transactions.of(customer.id),
      nowMs: frame.clock.now(),
    });

  function initialize(call: Call, { customer }: Session) {
    const { providerId, transactionAmount } = bodyOf(call, transactionSchema);
    const refusal = refusalNow(customer, providerOf(providerId), transactionAmount);
    return ok(refusal ? refusalRecord(refusal) : { success: true });
  }

  function process(call: Call, { customer }: Session) {
    const request = bodyOf(call, z.union([depositSchema, withdrawalSchema]));
    const { providerId, transactionAmount: amount } = request;
    const provider = providerOf(providerId);
    // A withdrawal has neither field. Reading both as undefined lets the checks below treat the
    // two forms alike.
    const { callbackUrl, voucherCode } =
      'callbackUrl' in request ? request : { callbackUrl: undefined, voucherCode: undefined };
    // The form must fit the provider: provider 5 with a `callbackUrl` fails here, and so does
    // provider 1 without one.
    demand(provider.isDeposit === Boolean(callbackUrl), 'a deposit, and nothing else, comes back');
    // Provider 2 without a code fails here, and so does provider 1 with one.
    demand(isBlik(provider) === Boolean(voucherCode), 'BLIK, and nothing else, has a code');

    const refusal = refusalNow(customer, provider, amount);
    // A refusal is an ordinary answer with `success: false`, not an HTTP error.
    if (refusal) return ok(refusalRecord(refusal));
    // It goes nowhere else than to the account that the customer has seen.
    if (!provider.isDeposit && !('bank' in request && request.bank)) return ok({ success: false });
    if (voucherCode === WRONG_CODE) return ok({ success: false });

    // Read before the new transfer starts, so that the answer speaks of the customer's earlier
    // transactions.
    const isFirstTransaction = paidDeposits(transactions.of(customer.id)).length === 0;
    const transfer = transfers.start({ customer, provider, amount, callbackUrl });
    if (voucherCode) {
      const status = voucherCode === RIGHT_CODE ? 'SUCCESS' : 'DECLINED';
      // The delay runs on the frame's clock, so moving that clock forward by four seconds ends the
      // transfer.
      frame.clock.after(BLIK_MS, () => transfers.end(transfer, status));
    }
    // The page's address is there for a deposit without a code. With a BLIK code or for a
    // withdrawal the spread adds nothing, and the field is absent.
    const record = {
      success: true,
      transactionId: transfer.id,
      transactionAmount: amount,
      transactionCurrency: 'PLN',
      ...(callbackUrl && !voucherCode && { externalRequestUrl: pageOf(transfer.id, callbackUrl) }),
      isFirstTransaction,
    };
    return ok(
      frame
        .forms(`transfer ${transfer.id}`)
        .lean(record, ['transactionAmount', 'transactionCurrency', 'isFirstTransaction']),
    );
  }

  /** The running offers that stop a withdrawal are always named, so that they can be cancelled. */
  function refusalRecord(refusal: Refusal) {
    const { responseCode, referenceObject } = refusal;
    return {
      success: false,
      ...frame
        .forms(`refusal ${responseCode}`)
        .lean(refusal, [
          'responseText',
          ...(Array.isArray(referenceObject) ? [] : (['referenceObject'] as const)),
        ]),
    };
  }

  // The callback is an address inside an address, so it has to be encoded. The provider's page
  // compares it with the one kept in the transfer.
  const pageOf = (id: number, callbackUrl: string) =>
    `${frame.outsideOrigin}/pages/pay.html?id=${id}&return=${encodeURIComponent(callbackUrl)}`;

  function status(call: Call, { customer }: Session) {
    const id = inForm(z.coerce.number<string>(), call.param('id'));
    // A link may have named any number to the app.
    const transfer = transfers.of(customer).find((one) => one.id === id);
    // The search covers the customer's own transfers, so the number of someone else's gets the
    // same 404 as one that does not exist.
    return transfer ? ok(transfer.status) : refusal(404, 'No such transfer');
  }

  return {
    routes: [
      signedInRoute(frame, 'GET', '/payment/providers/active', () =>
        ok(providerRecords(frame.forms)),
      ),
      signedInRoute(frame, 'POST', '/payment/payment/initialize', initialize),
      signedInRoute(frame, 'POST', '/payment/payment/process', process),
      signedInRoute(frame, 'GET', '/payment/transfer/:id/status', status),
    ],
    controls: {
      /** What becomes of a transfer that is under way. */
      payment: command(
        z.strictObject({ id: z.int(), status: z.enum([...OPEN_STATUSES, ...END_STATUSES]) }),
        ({ id, status: next }) => transfers.change(transfers.byId(id), next),
      ),
    },
  } satisfies Area;
}

/**
 * The schemas already limit the id to the list. The check also tells TypeScript that the provider
 * exists.
 */
function providerOf(id: number) {
  const provider = PROVIDERS.find((one) => one.id === id);
  demand(provider, `no provider ${id}`);
  return provider;
}
