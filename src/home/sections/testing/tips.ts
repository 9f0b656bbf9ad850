/*
 * Builds the tip records that the section tests put into stores and feeds. The later arguments
 * override single fields or prices, so a test names just what matters to it. The last helper sends
 * a record through JSON, which turns a Date into a string, as on the wire.
 */
import { eventId } from '@/offer/testing/records';

const START = '2030-01-01T18:05:00Z';

/** A combo as the socket sends it, with a leg for each price. */
export const combo = (id: string, changes: object = {}, prices = [2, 3]) => ({
  id,
  title: `Kupon ${id}`,
  orderNumber: 1,
  startEventDate: START,
  active: true,
  totalOdds: prices.reduce((total, price) => total * price),
  items: prices.map((odds, index) => ({
    eventId: eventId(index + 1),
    eventName: 'Iskra - Grom',
    marketId: `${eventId(index + 1)}#1`,
    marketName: null,
    selectionId: '1',
    selectionName: 'Iskra',
    startTime: START,
    odds,
  })),
  ...changes,
});

/**
 * Each leg is a market of its own in the same event: two legs give the markets #1 and #2.
 */
export const builder = (id: string, legs: number, totalPrice = 4) => ({
  id,
  itemId: id,
  eventId: eventId(1),
  totalPrice,
  status: 'OPEN',
  orderNumber: 7,
  startEventDate: START,
  competitor1: 'Iskra',
  competitor2: 'Grom',
  sportNodeId: 'pilka_nozna',
  competitionPath: 'pilka_nozna/polska/ekstraklasa',
  selections: Array.from({ length: legs }, (_, index) => ({
    marketId: `${eventId(1)}#${index + 1}`,
    marketName: 'Rynek',
    selectionId: '1',
    selectionName: 'Tak',
  })),
});

/**
 * The changes go into the inner item: active: false closes the selection, while the tip itself
 * stays active and listed.
 */
export const playerProp = (id: string, changes: object = {}) => ({
  id,
  orderNumber: 9,
  active: true,
  item: {
    eventId: eventId(1),
    marketId: `${eventId(1)}#236#player=sr:player:7#total=1.5`,
    marketName: 'Strzały',
    selectionId: '12',
    selectionName: 'Powyżej 1.5',
    startTime: new Date(START),
    odds: 2.2,
    competitor1Icon: 'sr:competitor:11',
    competitor2Icon: '',
    jerseyIcon: '',
    playerName: 'Nowak, Jan',
    playerNameFromSpecifier: true,
    active: true,
    sportNodeId: 'pilka_nozna',
    categoryNodeId: 'polska',
    competitionNodeId: 'ekstraklasa',
    ...changes,
  },
});

/** A reply as it comes off the wire. */
export const reply = (type: string, fields: object): unknown =>
  JSON.parse(JSON.stringify({ type, subscriptionId: 'S', ...fields }));
