import { z } from 'zod';
import { type Area, command } from '../frame/area';
import { countText, inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { type Call, json } from '../frame/http/route';
import { createAccounts, type Session } from './accounts';
import { createBonuses } from './bonuses';
import { BONUS, type BonusOffer, FREE_BET, offerRecord } from './bonusOffer';
import { ok, signedInRoute } from './envelope';
import { pageOf } from './pageOf';

/** All others are past. */
const LISTS: Partial<Record<BonusOffer['offerStatus'], string>> = {
  ACTIVE: 'ACTIVE',
  AWAITING_ACTIVATION: 'QUEUE',
};

const querySchema = z.strictObject({ status: z.enum(['ACTIVE', 'QUEUE', 'HISTORY']).optional() });
const givingSchema = z.strictObject({
  id: z.int(),
  offerType: z.enum([BONUS, FREE_BET]).default(FREE_BET),
  offerValue: z.number().positive(),
});

/** The customers' bonuses and free bets, and offers pushed over the balance socket. */
export function bonusArea(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  const bonuses = frame.shared(createBonuses);

  /** Both kinds have the same calls, each below a path of its own. */
  function routesOf(kind: BonusOffer['offerType'], path: string) {
    function list(call: Call, { customer }: Session) {
      const { size, offset } = pageOf(call);
      const { status } = inForm(querySchema, call.query);
      bonuses.bringUpToDate(customer);
      const listOf = (name: string) =>
        customer.offers
          .filter(({ offerType }) => offerType === kind)
          .filter(({ offerStatus }) => (LISTS[offerStatus] ?? 'HISTORY') === name)
          .filter(() => (status ?? name) === name)
          .slice(offset, offset + size)
          .map((offer) =>
            offerRecord(offer, customer.id, call.origin, frame.forms(offer.offerQueueId)),
          );
      return ok({ active: listOf('ACTIVE'), history: listOf('HISTORY'), queue: listOf('QUEUE') });
    }

    const change = (name: 'activate' | 'cancel') =>
      signedInRoute(frame, 'POST', `${path}/${name}/:id`, (call, { customer }) => {
        const refusal = bonuses[name](customer, kind, inForm(countText, call.param('id')));
        return refusal ? json({ ...refusal, description: 'The offer cannot change' }) : ok();
      });

    return [
      signedInRoute(frame, 'GET', `${path}/:from/:to/:size/:offset`, list),
      change('activate'),
      change('cancel'),
    ];
  }

  return {
    routes: [
      ...routesOf(BONUS, '/offers/turnover/bonus'),
      ...routesOf(FREE_BET, '/offers/turnover/balance/freebet'),
      signedInRoute(frame, 'POST', '/offers/readed/:id', (call) => {
        inForm(countText, call.param('id'));
        return ok();
      }),
    ],
    controls: {
      /** Gives a customer a waiting offer, and returns its `offerQueueId`. */
      giveOffer: command(givingSchema, ({ id, offerType, offerValue }) => {
        const { offerQueueId } = bonuses.give(accounts.byId(id), offerType, offerValue);
        return offerQueueId;
      }),
      /** `offers` names the customer's offers by their `offerQueueId`. */
      pushOffers: command(
        z.strictObject({ id: z.int(), offers: z.record(z.string(), z.array(z.int())) }),
        ({ id, offers }) => {
          const customer = accounts.byId(id);
          const recordOf = (queueId: number) => ({
            ...offerRecord(
              bonuses.offerOf(customer, queueId),
              id,
              frame.origin,
              frame.forms(queueId),
            ),
            isSeenByCustomer: false,
          });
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
