import { z } from 'zod';
import { X_ODDS_SESSION } from '@/app/account';
import { tokenSelector, useAuthStore } from '@/app/auth';
import { API_GATEWAY_URL, API_GATEWAY_URL_V2 } from '@/app/endpoints';
import { askGateway, askGatewayWithStatus } from '@/app/gateway';
import type { Outcome } from '@/app/money';
import { getDeviceId } from '@/app/storage';
import { isWebApp } from '@/kit/runMode';
import { parseFigure } from '../model/figures';
import type { CashoutBody } from './rules';

const OK = 200;

/** Far beyond the delay of a live cash-out. It only ends the wait for an answer that has been lost. */
const ANSWER_TIMEOUT_MS = 20_000;

const CashoutReply = z.object({
  cashout: z.object({ cashoutAmount: z.union([z.string(), z.number()]).nullish() }).nullish(),
});

/**
 * The answer is the amount that was paid; one without an amount says that nothing was. An amount that
 * cannot be read says neither, and nor does any success but a plain "OK": it may be paid later.
 */
export async function sendCashout(body: CashoutBody): Promise<Outcome<number>> {
  const headers = await getMyBetsHeaders();
  const { status, data } = await askGatewayWithStatus(
    `${API_GATEWAY_URL_V2}/cashout`,
    CashoutReply,
    {
      body: { ...body, token: headers[X_ODDS_SESSION] },
      headers,
      timeoutMs: ANSWER_TIMEOUT_MS,
      reportAs: '[cashout]',
    },
  );
  const amount = data.cashout?.cashoutAmount ?? null;
  if (amount === null)
    return status === OK ? { status: 'refused', reason: 'other' } : { status: 'unknown' };
  const paid = parseFigure(amount);
  return paid === null ? { status: 'unknown' } : { status: 'done', answer: paid };
}

/** A target of null switches the automatic cash-out off. */
export async function sendAutoCashout(ticketId: string, targetAmount: number | null) {
  await askGateway(`${API_GATEWAY_URL}/auto-cashout`, z.unknown(), {
    body: { enabled: targetAmount !== null, targetAmount, ticketId },
    headers: await getMyBetsHeaders(),
    reportAs: '[autoCashout]',
  });
}

async function getMyBetsHeaders() {
  return {
    // The server spells it so.
    Sbplatfrom: isWebApp ? 'WEB_BROWSER' : 'MOBILE',
    deviceId: await getDeviceId(),
    [X_ODDS_SESSION]: tokenSelector(useAuthStore.getState()) ?? null,
  };
}
