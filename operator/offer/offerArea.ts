/*
 * Sets up the offer with its virtual and planned events, and gives the control calls that inspect
 * or steer it. A call first finds its event or market and demands that it can still be changed,
 * then passes the change to the shared life, which works on the same shared offer. Reports are
 * built afresh from the events at the time of the call.
 */
import { z } from 'zod';
import { type Area, command, report } from '../frame/area';
import { timeText } from '../frame/clock';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { round2 } from '../frame/numbers';
import { plansFor } from './catalogue/plans';
import { type OfferEvent, resultToCome } from './event';
import { createLife } from './life';
import { createOffer } from './offer';
import { createVirtuals } from './virtuals';

const goals = z.int().min(0);

/** Opens the offer, and brings the control calls that steer it. */
export function offerArea(frame: Frame) {
  const offer = frame.shared(createOffer);
  const life = frame.shared(createLife);
  frame.shared(createVirtuals);
  // plansFor gets the number of events on offer once, after the virtuals have been set up and
  // before any plan is opened.
  for (const plan of plansFor(frame.settings, offer.events().length)) life.open(plan);

  function runningEvent(id: string) {
    const event = offer.event(id);
    demand(event, `no event ${id}`);
    demand(event.status !== 'ENDED', `${id} has ended`);
    return event;
  }

  return {
    controls: {
      /** All events, or the one with that id. */
      offer: report(z.strictObject({ id: z.string().optional() }), ({ id }) =>
        offer
          .events()
          .filter((event) => (id ?? event.id) === event.id)
          .map(summaryOf),
      ),
      /**
       * Starts the event if need be. A score without the end counts as a goal: 10 s of suspension.
       * After null the feed knows none until the next.
       */
      event: command(
        z.strictObject({
          id: z.string(),
          status: z.enum(['LIVE', 'ENDED']).optional(),
          score: z.tuple([goals, goals]).nullable().optional(),
        }),
        ({ id, status, score }) => {
          // An ended event is refused here, before the kick-off or any other change.
          const event = runningEvent(id);
          life.kickOff(event);
          // Null is passed on as a score of its own; leaving the score out changes nothing. The
          // score goes in before the end, so one call can set the final score and end the event.
          if (score !== undefined) life.changeScore(event, score);
          if (status === 'ENDED') life.end(event);
          else if (score) life.suspendForAMoment(event);
        },
      ),
      /** A price and a suspension that are set here stay. */
      market: command(
        z.strictObject({
          id: z.string(),
          state: z.enum(['OPEN', 'SUSPENDED', 'RESULTED']).optional(),
          selectionId: z.string().optional(),
          price: z.number().min(1).optional(),
        }),
        ({ id, state, selectionId, price }) => {
          // A market's id is its event's id, which itself holds one #, followed by # and the
          // market: a#b#c belongs to event a#b.
          const event = runningEvent(id.split('#', 2).join('#'));
          const market = event.markets.find((candidate) => candidate.id === id);
          demand(market, `no market ${id}`);
          demand(market.state !== 'RESULTED', `${id} is resulted`);
          // A selectionId alone is not enough. A price is at least 1, so it cannot be taken for a
          // missing one.
          demand(state ?? price, 'give a state, or a selectionId and a price');
          if (price) {
            const selection = market.selections.find((candidate) => candidate.id === selectionId);
            // Also catches a price without a selectionId. As this comes before the state is
            // touched, a wrong selection leaves the state as it was.
            demand(selection, `no selection ${selectionId} in ${id}`);
            Object.assign(selection, { price: round2(price), isPinned: true });
            life.changePrices(event, [market]);
          }
          if (state) {
            // Only SUSPENDED holds the market; OPEN and RESULTED both release an earlier hold.
            market.isHeld = state === 'SUSPENDED';
            life.changeStates(event, [market], () => state);
          }
        },
      ),
    },
  } satisfies Area;
}

function summaryOf(event: OfferEvent) {
  return {
    id: event.id,
    kind: event.plan.kind,
    name: event.name.en,
    sportId: event.sport.id,
    path: event.plan.competition.path,
    startTime: timeText(event.startMs),
    status: event.status,
    isPopular: event.plan.popularRank !== undefined,
    score: event.match.score,
    resultToCome: event.plan.runners ? undefined : resultToCome(event),
    markets: event.markets.map(({ id, type, state, isListed, selections }) => ({
      id,
      marketType: type.id,
      state,
      isListed,
      selections: selections.map((selection) => ({ id: selection.id, price: selection.price })),
    })),
  };
}
