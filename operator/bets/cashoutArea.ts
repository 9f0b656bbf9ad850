/*
 * Answers the two requests with which customers cash out a bet or set a target for doing so later.
 * Both pass through `betRoute`, which settles who is asking and whether the bet is theirs before
 * the particular answer runs. Contradictory requests fail a `demand`, while a bet or offer that
 * does not allow the wish gets a refusal with an error code. The money itself is moved by the
 * books.
 */
import { z } from 'zod';
import { createAccounts, SESSION_HEADER } from '../account/accounts';
import { demandDeviceId } from '../account/envelope';
import type { Area } from '../frame/area';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { type Answer, bodyOf, type Call, demandHeader, json, route } from '../frame/http/route';
import { round2 } from '../frame/numbers';
import { amountText, walletType } from '../slip/forms';
import type { Bet } from './bet';
import { createBooks } from './books';
import { cashoutOfferOf } from './money';

/**
 * The literal remaining stake admits only the cash-out of a whole bet.
 */
const cashoutSchema = z.strictObject({
  cashoutAmount: amountText,
  cashoutStake: amountText,
  remainingStake: z.literal('0.00'),
  walletType,
  acceptedCashOutChanges: z.boolean(),
  betUid: z.strictObject({ betId: z.string(), entityId: z.string() }),
  token: z.string(),
});

/**
 * Null skips the checks on the number; 15.01 passes them and 15.015 does not.
 */
const autoCashoutSchema = z.strictObject({
  enabled: z.boolean(),
  targetAmount: z
    .number()
    .positive()
    .refine((amount) => round2(amount) === amount, 'expected at most two decimals')
    .nullable(),
  ticketId: z.string(),
});

/** Cash-out by hand, and the target of an automatic one. */
export function cashoutArea(frame: Frame): Area {
  const accounts = frame.shared(createAccounts);
  const books = frame.shared(createBooks);

  /** A request about one of the signed-in customer's own bets. */
  function betRoute<S extends z.ZodType>(
    path: string,
    schema: S,
    entityIdOf: (request: z.output<S>) => string,
    answer: (bet: Bet, request: z.output<S>, call: Call) => Answer,
  ) {
    return route('POST', path, (call) => {
      // The session comes first, so a stranger gets 401 whatever the headers and body hold.
      const customer = accounts.openSessionOf(call)?.customer;
      if (!customer) return { status: 401 };
      demandHeader(call, 'sbplatfrom', /^(MOBILE|WEB_BROWSER)$/);
      demandDeviceId(call, 'deviceid');
      const request = bodyOf(call, schema);
      const bet = books.byEntityId(entityIdOf(request));
      // An unknown bet and somebody else's get the same answer, so ids cannot be probed.
      if (bet?.customerId !== customer.id) return refusal(404, 'BET_NOT_FOUND', 'No such bet');
      return answer(bet, request, call);
    });
  }

  function cashOut(bet: Bet, request: z.output<typeof cashoutSchema>, call: Call) {
    demand(request.token === call.headers[SESSION_HEADER], 'token is that of the header');
    // Compared as a number, because the request writes 10 as "10.00".
    demand(
      request.betUid.betId === bet.betId &&
        request.walletType === bet.walletType &&
        Number(request.cashoutStake) === bet.total.stake,
      `betId, walletType or cashoutStake is not that of ${bet.entityId}`,
    );
    // Worked out anew, since prices may have moved after the customer saw the offer.
    const { status, amount } = cashoutOfferOf(bet);
    if (amount === undefined) return refusal(409, status, 'The bet has no cash-out offer');
    // Only a fall needs consent. Asked for 8.36, an offer of 4.18 is refused, while one of 16.72
    // is paid in full.
    if (amount < Number(request.cashoutAmount) && !request.acceptedCashOutChanges)
      return refusal(409, 'OFFER_CHANGED', 'The offer has fallen');
    books.close(bet, 'TOTALLY_CASHED_OUT', amount);
    return json({ cashout: { cashoutAmount: amount.toFixed(2) } });
  }

  function setTarget(bet: Bet, { enabled, targetAmount }: z.output<typeof autoCashoutSchema>) {
    demand(enabled === (targetAmount !== null), 'a targetAmount goes with enabled, and only there');
    // A bet that merely has no offer at the moment, as with a suspended market, can still get a
    // target.
    if (cashoutOfferOf(bet).status === 'NOT_POSSIBLE')
      return refusal(409, 'NOT_POSSIBLE', 'The bet cannot be cashed out');
    if ((targetAmount ?? 0) > bet.total.paidOut)
      return refusal(400, 'TARGET_TOO_HIGH', 'The target is above the possible win');
    // Null becomes undefined, which the books take as no target. If the present offer already
    // reaches the target, the bet is paid before this answer goes out.
    books.setAutoCashout(bet, targetAmount ?? undefined);
    return json({});
  }

  // The two bodies name the bet in different places, hence a function for each that finds its id.
  return {
    routes: [
      betRoute('/online-api/v2/cashout', cashoutSchema, ({ betUid }) => betUid.entityId, cashOut),
      betRoute('/online-api/auto-cashout', autoCashoutSchema, (one) => one.ticketId, setTarget),
    ],
  };
}

function refusal(status: number, errorCode: string, message: string) {
  return json({ detail: message, errorCode, message }, status);
}
