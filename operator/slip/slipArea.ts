/*
 * Serves the slip over two GET routes and one socket. A calculation question is answered in full
 * at once and then followed: a change to one of its events triggers a new calculation, and the
 * parts that differ are sent. The bet builder of the day is a followed list in the same manner.
 * Both hand their `stop` function to the connection together with the subscription.
 */
import type { Area } from '../frame/area';
import { timeText } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { json, route } from '../frame/http/route';
import { question, withdrawal } from '../frame/sockets/socket';
import { SECOND_LEG, SHOWCASE } from '../offer/catalogue/plans';
import { followList } from '../offer/feeds/followList';
import { ASKED } from '../offer/feeds/subscription';
import { statusOf } from '../offer/markets/market';
import { createOffer, movesEvent, type Offer } from '../offer/offer';
import { type Leg, namesOf, type OfferPick, tipsOf, touchesTips } from '../offer/picks';
import { availableSelections, builderPrice } from './builder';
import { CALCULATION_QUESTION, checkQuestion } from './calculationQuestion';
import { calculationReplies } from './calculationReply';
import { slipConfig } from './slipConfig';

/**
 * Each row is one builder, each leg an event, a market and a selection. The legs of a row must
 * share their event, as `builderRecord` reads it from the first leg only. The position gives the
 * item id and order number, so inserting a row renumbers those after it.
 */
const BUILDERS: Leg[][] = [
  [
    [SHOWCASE, '1', '1'],
    [SHOWCASE, '18#total=2.5', '12'],
  ],
  [
    [SECOND_LEG, '1', '1'],
    [SECOND_LEG, '18#total=1.5', '12'],
    [SECOND_LEG, '65#total=0.5', '12'],
  ],
  [
    [1003, '1', '3'],
    [1003, '18#total=2.5', '12'],
    [1003, '64#total=0.5', '12'],
    [1003, '65#total=1.5', '12'],
  ],
];

/** The slip's settings, its calculation, and the bet builder of the day. */
export function slipArea(frame: Frame): Area {
  const offer = frame.shared(createOffer);

  const calculation = question(CALCULATION_QUESTION, (asked, connection) => {
    checkQuestion(asked);
    // The partners' selections count too, so a change to an event that only they refer to also
    // leads to a new calculation.
    const picks = [...asked.bet.selections, ...(asked.additionalMarginSelections ?? [])];
    const eventIds = new Set(picks.map(({ eventId }) => eventId));
    const forms = frame.forms([asked.bet.type, ...eventIds].join());
    // Holds the latest calculation between changes; the listener below compares the next one with
    // it.
    let sent = calculationReplies(offer, asked, forms);
    connection.send(sent.full());

    const stop = offer.onChange((change) => {
      if (!eventIds.has(change.event.id)) return;
      const before = sent;
      sent = calculationReplies(offer, asked, forms);
      // When the event itself moves, the full reply replaces the separate parts, so the
      // comparisons below are skipped.
      if (movesEvent(change)) return connection.send(sent.full());
      // The partners' prices have a reply of their own, and are no reason for an update.
      const ownPart = ({ update }: typeof sent) => ({ ...update, additionalMarginSelections: [] });
      if (differ(ownPart(before), ownPart(sent))) connection.send(sent.update);
      if (differ(before.margin, sent.margin)) connection.send(sent.margin);
    });
    // Withdraws by type, so it has to come before the new subscription, which has the same type.
    connection.withdraw({ type: asked.type });
    connection.subscribe({ type: asked.type, id: asked.subscriptionId, question: asked }, stop);
  });

  const builderOfTheDay = question(ASKED, (asked, connection) => {
    const send = (type: string, items: object[]) => connection.send({ type, items, errors: [] });
    const stop = followList(offer, {
      read: () => buildersOfTheDay(offer, frame),
      keyOf: (item) => item.itemId,
      caresAbout: touchesTips,
      onSet: (items) => send('R_CALCULATION_BUILDER_MINIMAL', items),
      onDifference: (_, items) => send('R_CALCULATION_BUILDER_MINIMAL_UPDATE', items),
    });
    connection.subscribe({ type: asked.type, id: asked.subscriptionId, question: asked }, stop);
  });

  // `Q_UNSUBSCRIBE` is set up for the builder question only. A running calculation gives way to
  // the next `Q_CALCULATE`, through the `withdraw` call above.
  const questions = {
    Q_CALCULATE: calculation,
    Q_CALCULATION_BUILDER_MINIMAL: builderOfTheDay,
    Q_UNSUBSCRIBE: withdrawal(['Q_CALCULATION_BUILDER_MINIMAL']),
  };
  return {
    routes: [
      route('GET', '/online-api/v2/betslip/config', () =>
        json(slipConfig(frame.forms('slip config'))),
      ),
      route('GET', '/online-api/v1/betbuilder/:eventId/available-selections', (call) => {
        const eventId = call.param('eventId');
        const event = offer.event(eventId);
        // An unknown event gets an empty list of markets with its id, not an error.
        return json(event ? availableSelections(event) : { eventId, markets: [] });
      }),
    ],
    sockets: [{ path: '/online-api/v1/bet-slip', questions }],
  };
}

/**
 * Compares the JSON texts, so the order of members counts, and a member that is undefined equals
 * one that is absent.
 */
function differ(a: object, b: object) {
  return JSON.stringify(a) !== JSON.stringify(b);
}

function buildersOfTheDay(offer: Offer, { forms }: Frame) {
  return BUILDERS.flatMap((legs, index) =>
    builderRecord(tipsOf(offer, legs), index).map((record) =>
      forms(`builder ${record.itemId}`).numerics(record, ['totalPrice']),
    ),
  );
}

/**
 * Gives a list of one record, or an empty one when there is no first leg, so that `flatMap` leaves
 * that builder out. A single leg that isn't open makes the whole builder SUSPENDED. The first row
 * gets item id 5 and order number 1.
 */
function builderRecord(legs: OfferPick[], index: number) {
  const event = legs[0]?.event;
  if (!event) return [];
  return [
    {
      itemId: String(5 + index),
      eventId: event.id,
      totalPrice: builderPrice(legs),
      status: legs.every(({ market, selection }) => statusOf(event, market, selection) === 'OPEN')
        ? 'OPEN'
        : 'SUSPENDED',
      orderNumber: index + 1,
      startEventDate: timeText(event.startMs),
      competitor1: event.competitors[0]?.name,
      competitor2: event.competitors[1]?.name,
      sportNodeId: event.sport.nodeId,
      competitionPath: event.plan.competition.path,
      selections: legs.map((leg) => ({
        marketId: leg.market.id,
        selectionId: leg.selection.id,
        ...namesOf(leg),
      })),
    },
  ];
}
