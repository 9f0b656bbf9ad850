import { z } from 'zod';
import { type Area, command } from '../frame/area';
import { demand, inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import type { Call } from '../frame/http/route';
import { createAccounts, type Session } from './accounts';
import { type BonusOffer, offerRecord } from './bonusOffer';
import { ok, signedInRoute } from './envelope';

const LISTS: Record<BonusOffer['offerStatus'], string> = {
  ACTIVE: 'ACTIVE',
  AWAITING_ACTIVATION: 'QUEUE',
  OFFER_COMPLETED_AND_CLOSED: 'HISTORY',
  OFFER_EXPIRED: 'HISTORY',
};

const count = z.string().regex(/^\d+$/).transform(Number);
const querySchema = z.strictObject({ status: z.enum(['ACTIVE', 'QUEUE', 'HISTORY']).optional() });

/** The customer's free bets, and offers pushed over the balance socket. */
export function bonusArea(frame: Frame) {
  const accounts = frame.shared(createAccounts);

  function freeBets(call: Call, { customer }: Session) {
    for (const day of ['from', 'to']) inForm(z.iso.date(), call.param(day));
    const size = inForm(count, call.param('size'));
    const offset = inForm(count, call.param('offset'));
    const { status } = inForm(querySchema, call.query);
    const list = (name: string) =>
      customer.offers
        .filter((offer) => offer.offerType === 'TURNOVER_BALANCE_FREEBET')
        .filter((offer) => LISTS[offer.offerStatus] === name && (status ?? name) === name)
        .slice(offset, offset + size)
        .map((offer) => offerRecord(offer, customer.id, call.origin));
    return ok({ active: list('ACTIVE'), history: list('HISTORY'), queue: list('QUEUE') });
  }

  return {
    routes: [
      signedInRoute(
        frame,
        'GET',
        '/offers/turnover/balance/freebet/:from/:to/:size/:offset',
        freeBets,
      ),
    ],
    controls: {
      /** `offers` names the customer's offers by their `offerQueueId`. */
      pushOffers: command(
        z.strictObject({ id: z.int(), offers: z.record(z.string(), z.array(z.int())) }),
        ({ id, offers }) => {
          const customer = accounts.byId(id);
          function recordOf(queueId: number) {
            const offer = customer.offers.find(({ offerQueueId }) => offerQueueId === queueId);
            demand(offer, `customer ${id} has no offer ${queueId}`);
            return { ...offerRecord(offer, id, frame.origin), isSeenByCustomer: false };
          }
          const lists = Object.entries(offers).map(([name, ids]) => [name, ids.map(recordOf)]);
          accounts.push(customer, {
            type: 'CUSTOMER_OFFERS',
            data: { offers: Object.fromEntries(lists) },
          });
        },
      ),
    },
  } satisfies Area;
}
