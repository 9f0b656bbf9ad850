import { getHeaders } from '@/app/account';
import { getDeviceInfo } from '@/app/deviceInfo';
import { API_GATEWAY_URL_V4 } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { captureException } from '@/kit/reporting';
import type { PlaceBody } from './placeBody';
import { BetSlipPlaceResponse } from './schemas';
import { noteSentBet } from './sentBets';

/** Far beyond the delay of a live bet. It only ends the wait for an answer that has been lost. */
const ANSWER_TIMEOUT_MS = 60_000;

/**
 * Sends the bet, once: a request that got no answer may still have arrived. Gives the server's
 * verdict, which is "placed" when it lists no errors, or nothing when there is no verdict.
 */
export async function sendBet(body: PlaceBody) {
  try {
    const { status, data } = await sendToGateway(`${API_GATEWAY_URL_V4}/betslip/place`, {
      body,
      headers: { ...(await getHeaders()), ...getDeviceInfo() },
      timeoutMs: ANSWER_TIMEOUT_MS,
      // A refusal comes with an error status and says why in its body.
      acceptsAnyStatus: true,
    });
    const reply = BetSlipPlaceResponse.parse(data);
    if (reply.errors.length > 0 || (status >= 200 && status < 300)) return reply;
    throw new Error(`The bet was answered with status ${status} and no reason`);
  } catch (error) {
    captureException(error, { tags: { type: '[betSlipPlace]' } });
    return undefined;
  } finally {
    noteSentBet();
  }
}
