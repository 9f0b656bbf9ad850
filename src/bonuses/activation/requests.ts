import { isAxiosError } from 'axios';
import { UserApiClient } from '@/app/account';
import { getOffersPath, useWsOffersStore } from '@/session/balance';

export interface WaitingOffer {
  isBonus: boolean;
  /** Its `offerQueueId`. */
  queueId: number | null | undefined;
}

export interface RunningOffer {
  isBonus: boolean;
  /** Any id that the offer has. Without one nothing is sent: the server could take another offer. */
  offerId: number | null | undefined;
}

type Failure<Type extends string> = { type: Type; error: unknown };

type ActivationOutcome =
  | { type: 'activated' }
  | Failure<'other-is-active'>
  | Failure<'not-activated'>;

/** A switch that ends as "not-activated" has cancelled the running offer all the same. */
export type CancellationOutcome =
  | { type: 'cancelled' }
  | Failure<'bet-in-play'>
  | Failure<'not-cancelled'>
  | Failure<'not-activated'>;

export async function activateOffer({
  isBonus,
  queueId,
}: WaitingOffer): Promise<ActivationOutcome> {
  if (!queueId) return { type: 'not-activated', error: new Error('No id of an offer to activate') };
  try {
    await UserApiClient.post(`${getOffersPath(isBonus)}/activate/${queueId}`);
  } catch (error) {
    const isOtherActive = isRefusal(error, 500, 'offer_exception_offer_already_active');
    return { type: isOtherActive ? 'other-is-active' : 'not-activated', error };
  }
  // Else it would pop up once more.
  useWsOffersStore.getState().removeWsOffer(queueId);
  return { type: 'activated' };
}

/** With `next` it is a switch: once the running offer has ended, that one starts in its place. */
export async function cancelOffer(
  { isBonus, offerId }: RunningOffer,
  next?: WaitingOffer,
): Promise<CancellationOutcome> {
  if (!offerId) return { type: 'not-cancelled', error: new Error('No id of an offer to cancel') };
  try {
    await UserApiClient.post(`${getOffersPath(isBonus)}/cancel/${offerId}`);
  } catch (error) {
    const isInPlay = isRefusal(error, 904, 'offer_exception_bet_in_play');
    return { type: isInPlay ? 'bet-in-play' : 'not-cancelled', error };
  }
  const activation = next ? await activateOffer(next) : undefined;
  if (!activation || activation.type === 'activated') return { type: 'cancelled' };
  return { type: 'not-activated', error: activation.error };
}

function isRefusal(error: unknown, code: number, body: string) {
  return (
    isAxiosError<unknown>(error) && error.code === String(code) && error.response?.data === body
  );
}
