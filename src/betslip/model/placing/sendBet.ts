import { isAxiosError } from 'axios';
import { getHeaders, judgeFailure } from '@/app/account';
import { getDeviceInfo } from '@/app/deviceInfo';
import { API_GATEWAY_URL_V4 } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import type { Outcome } from '@/app/money';
import { TrackingManager } from '@/app/tracking/events';
import { captureException } from '@/kit/reporting';
import { balanceSelector, BalanceType, useBalanceStore } from '@/session/balance';
import { betSlipSelectionsSelector } from '../selections/selectors';
import type { BetSlipState } from '../slip/state';
import type { PlaceBody } from './placeBody';
import { BetSlipPlaceResponse } from './schemas';
import { noteSentBet } from './sentBets';

/** Far beyond the delay of a live bet. It only ends the wait for an answer that has been lost. */
const ANSWER_TIMEOUT_MS = 60_000;

/** The server's verdict, beside the slip as it went out: the customer may go on picking. */
export type SentBet = BetSlipPlaceResponse & { sentSlip: BetSlipState };

/** Sends the bet, once: a request that got no answer may still have arrived. */
export async function sendBet(body: PlaceBody, sentSlip: BetSlipState): Promise<Outcome<SentBet>> {
  const balanceBefore = balanceSelector(BalanceType.MAIN)(useBalanceStore.getState());
  const { data, failure } = await exchange(body);
  const { data: reply, error: misfit } = BetSlipPlaceResponse.safeParse(data);

  if (!reply || (failure && reply.errors.length === 0)) {
    const error = failure ?? misfit;
    captureException(error, { tags: { type: '[betSlipPlace]' } });
    return judgeFailure(error);
  }
  TrackingManager.logPlaceBet(body, reply, balanceBefore, betSlipSelectionsSelector(sentSlip));
  const answer = { ...reply, sentSlip };
  if (reply.errors.length === 0) return { status: 'done', answer };
  const judged = judgeFailure(failure);
  const reason = judged.status === 'refused' ? judged.reason : 'other';
  return { status: 'refused', reason, answer };
}

/** A refusal comes with an error status and says why in its body. */
async function exchange(body: PlaceBody): Promise<{ data: unknown; failure?: unknown }> {
  try {
    return await sendToGateway(`${API_GATEWAY_URL_V4}/betslip/place`, {
      body,
      headers: { ...(await getHeaders()), ...getDeviceInfo() },
      timeoutMs: ANSWER_TIMEOUT_MS,
    });
  } catch (failure) {
    return { data: isAxiosError(failure) ? failure.response?.data : undefined, failure };
  } finally {
    noteSentBet();
  }
}
