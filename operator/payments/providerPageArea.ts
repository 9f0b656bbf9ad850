/*
 * Plays the web page on which a customer pays, refuses or leaves a deposit. `GET` shows the amount
 * and three buttons; `POST` settles the transfer by the chosen button and redirects to the
 * transfer's callback. Both find the transfer through `transferOf`, from the id and return address
 * in the query. The transfers are those that the payment calls started, shared through the frame.
 */
import { z } from 'zod';
import { pdf } from '../content/pdf';
import type { Area } from '../frame/area';
import { demand, inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { type Call, content, route } from '../frame/http/route';
import { amountText } from '../frame/numbers';
import { page } from '../pages/page';
import { createTransfers, type EndStatus } from './transfers';

const PATH = '/pages/pay.html';

/** "Back" leaves the payment open, as a customer does who cannot decide. */
const CHOICES: Record<string, EndStatus | undefined> = {
  pay: 'SUCCESS',
  refuse: 'DECLINED',
  back: undefined,
};

/**
 * The form has no action, so it posts to the address of the page itself and the query with `id`
 * and `return` comes along. The button values must match the keys of `CHOICES`.
 */
const BUTTONS = `
  <style>
    form { display: grid; gap: 8px }
    button { padding: 12px; border: 1px solid #93B1C5; border-radius: 4px; background: none; color: inherit; font: inherit }
    button[value=pay] { border: 0; background: #FFD400; color: #061F2F; font-weight: 700 }
  </style>
  <form method="post">
    <button name="choice" value="pay">Zapłać</button>
    <button name="choice" value="refuse">Odrzuć płatność</button>
    <button name="choice" value="back">Wróć do sklepu</button>
  </form>`;

/**
 * The id arrives as text and is turned into a number, while a missing or malformed `return` fails
 * the form.
 */
const querySchema = z.strictObject({ id: z.coerce.number<string>(), return: z.url() });

/** The page of a payment provider. Like the real ones it answers a form by a redirect to the app. */
export function providerPageArea(frame: Frame): Area {
  const transfers = frame.shared(createTransfers);

  function transferOf(call: Call) {
    const query = inForm(querySchema, call.query);
    const transfer = transfers.byId(query.id);
    // A withdrawal has no callback, so it cannot match and has no page here.
    demand(transfer.callbackUrl === query.return, 'this is not where the payment returns to');
    return transfer;
  }

  return {
    routes: [
      route('GET', PATH, (call) => {
        const amount = amountText(transferOf(call).amount);
        return page(
          'pl',
          'Płatność',
          `<section><h1>Płatność: ${amount} PLN</h1>${BUTTONS}</section>`,
        );
      }),
      route('POST', PATH, (call) => {
        const transfer = transferOf(call);
        // A body without a choice becomes an empty string, which the next check rejects.
        const choice = new URLSearchParams(call.text).get('choice') ?? '';
        // Looks for the key and not the value, because `back` is a known choice whose value is
        // undefined.
        demand(Object.hasOwn(CHOICES, choice), `no choice "${choice}"`);
        const status = CHOICES[choice];
        // `back` skips this step, so the transfer stays open and the same page can still settle it
        // later.
        if (status) transfers.end(transfer, status);
        // Status 303 makes the browser fetch the callback with `GET` after the form's `POST`. The
        // empty fallback satisfies the type: `transferOf` has already matched the callback with a
        // valid address.
        return { status: 303, headers: { location: transfer.callbackUrl ?? '' } };
      }),
      // The terms of its BLIK payments.
      route('GET', '/pages/tpay/user/assets/files_for_download/:file', (call) =>
        content('application/pdf', pdf('Tpay', call.param('file'))),
      ),
    ],
  };
}
