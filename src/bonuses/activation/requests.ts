import { isAxiosError } from 'axios';
import type { SessionClient } from '@/app/account';
import {
  fetchRunningOffer,
  getOffersPath,
  type OfferItemBase,
  useWsOffersStore,
} from '@/session/balance';

export interface WaitingOffer {
  isBonus: boolean;
  /** Its `offerQueueId`. */
  queueId: number | null | undefined;
  /** Tells it where it is listed as active without its place in the queue. */
  offerId?: number | null;
}

export interface RunningOffer {
  isBonus: boolean;
  /** Any id that the offer has. Without one nothing is sent: the server could take another offer. */
  offerId: number | null | undefined;
}

type Failure<Type extends string> = { type: Type; error: unknown };

type ActivationOutcome =
  | { type: 'activated' }
  | (Failure<'other-is-active'> & { running: RunningOffer })
  | Failure<'not-activated'>;

/** A switch that ends as "not-activated" has cancelled the running offer all the same. */
type CancellationOutcome =
  | { type: 'cancelled' }
  | { type: 'bet-in-play' }
  | Failure<'not-cancelled'>
  | Failure<'not-activated'>;

export async function activateOffer(
  offer: WaitingOffer,
  client: SessionClient,
): Promise<ActivationOutcome> {
  const { isBonus, queueId } = offer;
  if (!queueId) return { type: 'not-activated', error: new Error('No id of an offer to activate') };
  try {
    await client.post(`${getOffersPath(isBonus)}/activate/${queueId}`);
  } catch (error) {
    const answer = await findRunning(isBonus);
    if (!isSame(answer?.running, offer)) {
      const isOtherActive = isRefusal(error, 500, 'offer_exception_offer_already_active');
      if (!answer || !isOtherActive) return { type: 'not-activated', error };
      const { offerId, turnoverBonusId, turnoverBalanceFreebetId } = answer.running ?? {};
      const running = { isBonus, offerId: offerId || turnoverBonusId || turnoverBalanceFreebetId };
      return { type: 'other-is-active', error, running };
    }
  }
  // Otherwise it would pop up once more.
  useWsOffersStore.getState().removeWsOffer(queueId);
  return { type: 'activated' };
}

/** With `next` it is a switch: once the running offer has ended, that one starts in its place. */
export async function cancelOffer(
  { isBonus, offerId }: RunningOffer,
  client: SessionClient,
  next?: WaitingOffer,
): Promise<CancellationOutcome> {
  if (!offerId) return { type: 'not-cancelled', error: new Error('No id of an offer to cancel') };
  try {
    await client.post(`${getOffersPath(isBonus)}/cancel/${offerId}`);
  } catch (error) {
    if (isRefusal(error, 904, 'offer_exception_bet_in_play')) return { type: 'bet-in-play' };
    const answer = await findRunning(isBonus);
    if (!answer || answer.running) return { type: 'not-cancelled', error };
  }
  const activation = next && (await activateOffer(next, client));
  if (!activation || activation.type === 'activated') return { type: 'cancelled' };
  return { type: 'not-activated', error: activation.error };
}

/**
 * After a failure: the request can have got through with only its answer lost, this time or the
 * time before. Nothing when this fails too.
 */
async function findRunning(isBonus: boolean) {
  try {
    return { running: await fetchRunningOffer({ isBonus, status: 'ACTIVE' }) };
  } catch {
    return undefined;
  }
}

const isSame = (running: OfferItemBase | undefined, { queueId, offerId }: WaitingOffer) =>
  running?.offerQueueId === queueId || (Boolean(offerId) && running?.offerId === offerId);

function isRefusal(error: unknown, code: number, body: string) {
  return (
    isAxiosError<unknown>(error) && error.code === String(code) && error.response?.data === body
  );
}
