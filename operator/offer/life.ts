/*
 * Drives events from opening through kick-off, play and end to removal, after which all but
 * virtual ones open again. Timers on the frame's clock call the same functions that are returned
 * for callers outside. Each function changes the event in place and then tells the shared offer
 * what happened. Timers are not cancelled here, so their callbacks check the event's status before
 * they act.
 */
import { SECOND } from '../frame/clock';
import type { Frame } from '../frame/frame';
import type { Plan } from './catalogue/plans';
import { createEvent, type OfferEvent } from './event';
import type { Market, MarketState } from './markets/market';
import { forecastOf, isCertain, reprice, stepPrices } from './markets/prices';
import { type Score, SIDES } from './matches/match';
import { createOffer } from './offer';

const PRICE_STEP_MS = 5 * SECOND;
const SUSPENSION_MS = 10 * SECOND;
const FAREWELL_MS = 30 * SECOND;

/** Takes events through their life, by the clock or by a control call: one function for each change. */
export function createLife(frame: Frame) {
  const { clock } = frame;
  const offer = frame.shared(createOffer);

  function open(plan: Plan, generation = 0) {
    const event = createEvent(frame, plan, generation);
    offer.add(event);
    // The random first delay spreads the events over the five seconds, so they do not all step at
    // the same moment.
    keepPricesMoving(event, Math.ceil(event.priceRandom.between(0, PRICE_STEP_MS)));
    // An outright gets no start timer. `calledOff` is read when the timer fires, so an event
    // called off after it was opened still leaves instead of kicking off.
    if (event.status === 'LIVE') keepPlaying(event);
    else if (plan.kind !== 'outright')
      clock.after(event.startMs - clock.now(), () => (event.calledOff ? leave : kickOff)(event));
    if (event.calledOff) closeForGood(event);
  }

  // Each run books the next one, and the chain stops by itself once the event has ended.
  function keepPricesMoving(event: OfferEvent, inMs: number) {
    clock.after(inMs, () => {
      if (event.status === 'ENDED') return;
      changePrices(event, stepPrices(event));
      keepPricesMoving(event, PRICE_STEP_MS);
    });
  }

  function keepPlaying(event: OfferEvent) {
    const { rules } = event.sport;
    clock.after(rules.stepMs, () => {
      if (event.status === 'ENDED') return;
      // play changes the match, so `isOver` has to be read again afterwards. A goal that also
      // finishes the match goes straight to end, without a suspension.
      const matters = !event.match.isOver && rules.play(event.match, event.edge, event.playRandom);
      if (event.match.isOver) return end(event);
      offer.tell({ type: 'match-progressed', event });
      if (matters) suspendForAMoment(event);
      keepPlaying(event);
    });
  }

  function kickOff(event: OfferEvent) {
    // After an early kick-off by a call, the start timer still fires. Without this check it would
    // begin a second chain of keepPlaying and the match would run at double speed.
    if (event.status !== 'NOTSTARTED') return;
    event.status = 'LIVE';
    event.startMs = clock.now();
    offer.tell({ type: 'kicked-off', event });
    if (endsBettingAtStart(event.plan)) closeForGood(event);
    keepPlaying(event);
  }

  function closeForGood(event: OfferEvent) {
    // The hold keeps these markets suspended when a later suspendForAMoment runs out.
    for (const market of event.markets) market.isHeld = true;
    changeStates(event, event.markets, () => 'SUSPENDED');
  }

  // With null the event is marked as having no score, while the match keeps its old numbers. The
  // period is worked out from the old score, so that step must precede the assignment: from 1:0 to
  // 2:0 with 1:0 in the period, home gets 1 + 2 - 1 = 2. A correction downwards stops at 0.
  function changeScore(event: OfferEvent, score: Score | null) {
    const { match } = event;
    event.hasScore = score !== null;
    // Where periods add up to the score, the running one takes the difference.
    if (score && event.sport.rules.facts(match).clock)
      for (const side of SIDES)
        match.period[side] = Math.max(match.period[side] + score[side] - match.score[side], 0);
    match.score = score ?? match.score;
    offer.tell({ type: 'match-progressed', event });
  }

  function suspendForAMoment(event: OfferEvent) {
    // Markets that no remaining ending can change are settled now; the rest wait for new prices.
    const endings = forecastOf(event);
    changeStates(event, event.markets, (market) =>
      isCertain(event, market, endings) ? 'RESULTED' : 'SUSPENDED',
    );
    event.suspendedUntilMs = clock.now() + SUSPENSION_MS;
    clock.after(SUSPENSION_MS, () => {
      // A later goal moves the deadline. With goals at 0 and 6 seconds, the timer at 10 sees 16
      // and does nothing, and the one at 16 reopens.
      if (event.status === 'ENDED' || event.suspendedUntilMs > clock.now()) return;
      // Prices move before the states do, so that no market opens at the price from before the
      // goal.
      changePrices(event, reprice(event, event.markets));
      changeStates(event, event.markets, (market) => (market.isHeld ? 'SUSPENDED' : 'OPEN'));
    });
  }

  function end(event: OfferEvent) {
    // A second call must not book a second farewell, which would remove the event twice and reopen
    // its plan twice.
    if (event.status === 'ENDED') return;
    event.status = 'ENDED';
    event.match.isOver = true;
    offer.tell({ type: 'ended', event });
    changeStates(event, event.markets, () => 'RESULTED');
    clock.after(FAREWELL_MS, () => leave(event));
  }

  function leave(event: OfferEvent) {
    // Only what was called off still has markets. Its bets are void.
    changeStates(event, event.markets, () => 'RESULTED');
    offer.remove(event);
    // The same plan starts over under the next generation number.
    if (event.plan.kind !== 'virtual') open(event.plan, event.generation + 1);
  }

  function changePrices(event: OfferEvent, markets: Market[]) {
    if (markets.length > 0) offer.tell({ type: 'prices-moved', event, markets });
  }

  function changeStates(
    event: OfferEvent,
    among: Market[],
    stateOf: (market: Market) => MarketState,
  ) {
    const markets: Market[] = [];
    for (const market of among) {
      // RESULTED is final: whatever `stateOf` answers, a settled market stays settled. Only
      // markets whose state differs are reported, and without any there is no message.
      const state = market.state === 'RESULTED' ? market.state : stateOf(market);
      if (state !== market.state) markets.push(market);
      market.state = state;
    }
    if (markets.length > 0) offer.tell({ type: 'states-changed', event, markets });
  }

  return { open, kickOff, changeScore, suspendForAMoment, end, changePrices, changeStates };
}

/** Fantasy match-ups and virtual races. */
function endsBettingAtStart({ kind, runners }: Plan) {
  return kind === 'fantasy' || (kind === 'virtual' && runners !== undefined);
}
