/*
 * Derives three short lists from the offer and keeps subscribers up to date through `followList`.
 * When a change touches tips, the list is read again in full and compared with the last one by id
 * and JSON text, so only differences go out. Ids therefore come from a place in the source list
 * rather than in the result: an entry that drops out and returns keeps its id, and its neighbours
 * keep theirs.
 */
import { z } from 'zod';
import type { Area } from '../../frame/area';
import { timeText } from '../../frame/clock';
import type { Frame } from '../../frame/frame';
import { productOf, round2 } from '../../frame/numbers';
import { question } from '../../frame/sockets/socket';
import { type Competition, COMPETITIONS } from '../catalogue/competitions';
import { SECOND_LEG, SHOWCASE } from '../catalogue/plans';
import { statusOf } from '../markets/market';
import { createOffer, type Offer } from '../offer';
import { idsOf, type Leg, namesOf, type OfferPick, tip, tipsOf, touchesTips } from '../picks';
import { classicOf } from '../wire/classic';
import { nodeIdsOf } from '../wire/fixture';
import { followList } from './followList';
import { FEATURED_PATH, NOTIFICATIONS_PATH } from './paths';
import { ASKED, subscription } from './subscription';

/** Matches by the number of their plan, and competitions. */
const FEATURED = [
  SHOWCASE,
  COMPETITIONS.polishFootball,
  SECOND_LEG,
  COMPETITIONS.englishFootball,
  COMPETITIONS.polishCup,
  COMPETITIONS.tennis,
  COMPETITIONS.volleyball,
  COMPETITIONS.basketball,
  COMPETITIONS.darts,
];

/**
 * In the second combo the total follows the parity of the plan number: 1003 and 1009 ask for
 * `18#total=2.5`, 1012 for `18#total=1.5`.
 */
const COMBOS: Record<string, Leg[]> = {
  Pewniaki: [SHOWCASE, SECOND_LEG].map((plan) => [plan, '1', '1']),
  'Festiwal goli': [SHOWCASE, SECOND_LEG, 1003, 1009, 1012].map((plan) => [
    plan,
    `18#total=${plan % 2 ? 2.5 : 1.5}`,
    '12',
  ]),
  'Gospodarze górą': [1003, 1009, 1012].map((plan) => [plan, '1', '1']),
};

/** What the editors recommend: combo of the day, player props and the featured menu. */
export function tipsFeed(frame: Frame): Area {
  const offer = frame.shared(createOffer);

  // `family` completes the reply types: 'PLAYER_PROPS' gives `R_SET_PLAYER_PROPS` for the whole
  // list and `R_ACTIVATE_`, `R_UPDATE_` and `R_DEACTIVATE_` forms for single items.
  const tips = (family: string, read: (from: Offer) => { id: string }[]) =>
    subscription(ASKED, (_, reply) =>
      followList(offer, {
        read: () => read(offer),
        keyOf: (item) => item.id,
        caresAbout: touchesTips,
        onSet: (items) => reply(`R_SET_${family}`, { items }),
        onDifference({ added, updated, removed }) {
          for (const item of added) reply(`R_ACTIVATE_${family}`, { item });
          for (const item of updated) reply(`R_UPDATE_${family}`, { item });
          for (const itemId of removed) reply(`R_DEACTIVATE_${family}`, { itemId });
        },
      }),
    );

  const featuredMenu = question({ subscription: z.string() }, (asked, connection) => {
    const activate = (entry: object) =>
      connection.send({ type: 'FEATURED_MENU_ACTIVATE', ...entry });
    const stop = followList(offer, {
      read: () => featuredEntries(offer),
      keyOf: (entry) => entry.id,
      caresAbout: touchesTips,
      onSet: (entries) => entries.forEach(activate),
      // `updated` is left out, so an entry already in the menu is not sent again when only its
      // data changes.
      onDifference({ added, removed }) {
        added.forEach(activate);
        for (const id of removed) connection.send({ type: 'FEATURED_MENU_DEACTIVATE', id });
      },
    });
    connection.subscribe({ type: asked.subscription, id: '', question: asked }, stop);
  });

  const questions = {
    Q_COMBO_OF_THE_DAY: tips('COMBO_OF_THE_DAY', combos),
    Q_PLAYER_PROPS: tips('PLAYER_PROPS', playerProps),
  };
  return {
    sockets: [
      { path: NOTIFICATIONS_PATH, questions },
      { path: FEATURED_PATH, questions: { FEATURED_MENU_OFFER: featuredMenu } },
    ],
  };
}

/** A combo is withdrawn for as long as one of its legs takes no bets. */
function combos(offer: Offer) {
  // `index` counts the combos before any is dropped: while the first is withdrawn, the second
  // still has id '2' and order 2.
  return Object.entries(COMBOS).flatMap(([title, legs], index) => {
    const picks = tipsOf(offer, legs);
    // `every` is true for an empty list, so the length is tested too; without picks `Math.min`
    // below would give Infinity.
    if (picks.length === 0 || !picks.every(isOpen)) return [];
    return {
      id: String(index + 1),
      title,
      orderNumber: index + 1,
      startEventDate: timeText(Math.min(...picks.map(({ event }) => event.startMs))),
      active: true,
      totalOdds: round2(productOf(picks.map(({ selection }) => selection.price))),
      items: picks.map((pick) => ({ ...tipRecord(pick), eventName: pick.event.name.pl })),
    };
  });
}

/** Two forwards of each side for their shots, and the third for a goal. */
function playerProps(offer: Offer) {
  const players = offer.eventOfPlan(SHOWCASE)?.players ?? [];
  // Places repeat every eleven players: in a list of 22, places 6 and 9 pick indexes 6, 9, 17 and
  // 20, and place 10 picks 10 and 21.
  const atPlaces = (...places: number[]) => players.filter((_, at) => places.includes(at % 11));
  const shooters = atPlaces(6, 9);

  // Shooters come first, so with 22 players they get ids '9' to '12' and the other two '13' and
  // '14'.
  return [...shooters, ...atPlaces(10)].flatMap((player, index) => {
    const isShooter = shooters.includes(player);
    // A shooter is named in the market key, while for the others the player's id is the selection
    // within one market.
    const picks = isShooter
      ? tip(offer, SHOWCASE, `236#player=${player.id}#total=1.5`, '12')
      : tip(offer, SHOWCASE, '235', player.id);
    return picks.map((pick) => ({
      id: String(9 + index),
      orderNumber: index + 1,
      // A suspended selection leaves its player listed, without a price.
      active: true,
      item: {
        ...tipRecord(pick),
        // The card has no other place to say what is counted.
        ...(isShooter && { selectionName: 'Powyżej 1.5 strzału' }),
        competitor1Icon: pick.event.competitors[0]?.id,
        competitor2Icon: pick.event.competitors[1]?.id,
        jerseyIcon: player.competitorId,
        playerName: player.name,
        playerNameFromSpecifier: isShooter,
        active: isOpen(pick),
        ...nodeIdsOf(pick.event),
      },
    }));
  });
}

function featuredEntries(offer: Offer) {
  return FEATURED.flatMap((featured, index) => {
    // Wrapped in an array for `flatMap`. The id follows the place in `FEATURED`, so the first
    // entry is `f1` even if others are absent.
    const entry = (dataId: string, type: string, data: object, { sport }: Competition) => [
      {
        id: `f${index + 1}`,
        dataId,
        data: { type, data },
        configuration: { sportNodeId: sport.nodeId },
      },
    ];
    // Numbers are plan numbers; a competition is listed without asking the offer.
    if (typeof featured !== 'number') {
      const { nodeId, category } = featured;
      return entry(
        nodeId,
        'competition',
        { parentNodeId: category.nodeId, competitionNameId: nodeId },
        featured,
      );
    }
    // The pick serves only to reach the event; when `tip` yields none, the match has no entry.
    return tip(offer, featured, '1', '1').flatMap(({ event }) =>
      entry(event.id, 'event', classicOf(event), event.plan.competition),
    );
  });
}

/**
 * Callers spread this record first, so a member they add after it wins over one of the same name.
 */
function tipRecord(pick: OfferPick) {
  const startTime = timeText(pick.event.startMs);
  return { ...idsOf(pick), ...namesOf(pick), startTime, odds: pick.selection.price };
}

function isOpen({ event, market, selection }: OfferPick) {
  return statusOf(event, market, selection) === 'OPEN';
}
