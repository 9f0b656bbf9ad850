/*
 * Holds the names written from the dictionary against those that a feed sends, for the markets and
 * selections of one match. A mounted screen loads the dictionary and the match, and the test then
 * reads both from where they are kept. Names are collected in two lists in the same order, so
 * equal lists mean equal names.
 */
import { Event } from '@/offer/event';
import { useEventsDetails } from '@/offer/legacy-socket';
import { getMarketTypesData, useMarketTypes } from '@/offer/market-types';
import { replaceXWithDraw } from '@/offer/names';
import { eventItemSelector, store } from '@/offer/store';
import { withOfferApp } from '@/offer/testing/offerApp';
import { eventually } from '@/testing/mount';
import { marketNameOf, selectionNameOf } from './names';

const MATCH = 'of#op:match:1001';
const { operator, start } = withOfferApp();

/**
 * Renders nothing; it is there for its hooks, which need a mounted component.
 */
function Screen() {
  useMarketTypes();
  useEventsDetails([MATCH]);
  return null;
}

/** The feed writes "Nowak, Jan". */
const inReadingOrder = (name: string) => name.replace(/(\S+), (\S+)/, '$2 $1');

test('every market and selection of a match is called as a feed that sends names calls it', async () => {
  await operator.control.reset({ seed: 1, running: false, marketNames: true });
  await start(<Screen />);
  const itemOf = () => eventItemSelector(store.getState(), MATCH);
  // Waits until neither the dictionary nor the match is undefined, since they may arrive in either
  // order.
  await eventually(() => expect([getMarketTypesData(), itemOf()]).not.toContain(undefined));

  const event = new Event(itemOf(), 'pl');
  const sent: string[] = [];
  const written: string[] = [];
  for (const market of event.getMarkets()) {
    const type = getMarketTypesData()?.get(market.marketType);
    // Without its own name the market has to be named by its type. The other list passes no type,
    // so there only the feed's names can be used.
    const bare = { ...market, name: undefined };
    sent.push(inReadingOrder(marketNameOf(market, event, undefined)));
    written.push(marketNameOf(bare, event, type));
    for (const selection of market.selections) {
      const ownName = selectionNameOf(selection, market, event, undefined);
      // The feed may write a draw as X, where the dictionary's side already has the Polish word.
      sent.push(replaceXWithDraw(inReadingOrder(ownName), 'pl'));
      written.push(selectionNameOf({ ...selection, name: undefined }, bare, event, type));
    }
  }
  // Two empty lists would be equal as well, so this makes sure that there was something to
  // compare.
  expect(written.length).toBeGreaterThan(300);
  expect(written).toEqual(sent);
});
