/*
 * Checks the stored bets from end to end: socket messages go in, and the selectors and readers
 * tell what a customer would see. Several SET messages together form one answer, and messages of
 * the other types then change what it brought. The tests share one store, which is emptied before
 * each of them, so the order of messages matters within a test but not between tests. The merge,
 * the settled amounts and the legs are checked on plain values without the store.
 */
import { onMyBetsWebSocketMessage as receive } from '../feed/onMyBetsWebSocketMessage';
import { offerOf, slipWith } from '../testing/slipWith';
import { createBetReader } from './betReader';
import { getCashoutOfferAmount, getTotalStake, getWinAmount } from './figures';
import { getLegNames, getOrderedLegs } from './legs';
import { mergeDelta } from './mergeDelta';
import { isBetGoneSelector, myBetsHasDataSelector, myBetsIdsByDates } from './selectors';
import { getEffectiveStatus, getLegStatus } from './status';
import {
  clearMyBetItems,
  getMyBet,
  holdMyBetItems,
  setActiveSubscriptionId,
  useMyBetsStore,
} from './store';

const state = useMyBetsStore.getState;
/**
 * Sends one bet of an answer; it needs no subscription id while none is active. With the default
 * total of 1 the answer is whole at once, but with nothing awaited its end removes nothing, so
 * further calls simply add bets.
 */
const set = (changes: object, total = 1) =>
  receive({ type: 'SET', total, betSlip: slipWith(changes) });

beforeEach(() => clearMyBetItems());

describe('the merge of an update', () => {
  const leg = (refId: string, status: string) => ({ refId, status });

  test.each([
    [
      'keeps what it does not name',
      { a: { b: 1, c: 2 } },
      { a: { b: null } },
      { a: { b: null, c: 2 } },
    ],
    [
      'clears nothing by an empty value',
      { a: [1], b: { c: 1 } },
      { a: [], b: {}, d: [] },
      { a: [1], b: { c: 1 }, d: [] },
    ],
    [
      'replaces an offer whole',
      { cashoutOffer: offerOf(1) },
      { cashoutOffer: { cashoutStatus: 'NO_OFFER' } },
      { cashoutOffer: { cashoutStatus: 'NO_OFFER' } },
    ],
    [
      'drops the target of an automatic cash-out that is switched off',
      { autoCashoutConfigured: { config: { targetAmount: 15 } } },
      { autoCashoutConfigured: { autoCashoutConfigStatus: 'NOT_CONFIGURED' } },
      { autoCashoutConfigured: { autoCashoutConfigStatus: 'NOT_CONFIGURED' } },
    ],
    [
      'finds a leg by its id, and appends an unknown one once',
      { selectionState: [leg('1', 'OPEN'), leg('2', 'OPEN')] },
      { selectionState: [leg('2', 'WIN'), leg('3', 'OPEN'), leg('3', 'VOID')] },
      { selectionState: [leg('1', 'OPEN'), leg('2', 'WIN'), leg('3', 'VOID')] },
    ],
    [
      'goes by position when an id is missing',
      { selectionState: [leg('1', 'OPEN'), leg('2', 'OPEN')] },
      { selectionState: [{ status: 'LOSE' }] },
      { selectionState: [leg('1', 'LOSE'), leg('2', 'OPEN')] },
    ],
  ])('%s', (_, stored, update, merged) => {
    // Placings are cached by the bet object itself, so a merge that wrote into the stored bet
    // would leave an old day there. The text taken before the merge shows any such change.
    const before = JSON.stringify(stored);
    expect(mergeDelta(stored, update)).toEqual(merged);
    expect(JSON.stringify(stored)).toBe(before);
  });

  test('takes no key that leads to a prototype', () => {
    // Parsed text holds `__proto__` as an own key, as a message can; in an object literal it would
    // set the prototype and never reach the merge as a key.
    const update = JSON.parse('{"__proto__":{"x":1},"a":{"constructor":{"prototype":{"x":1}}}}');
    const merged = mergeDelta({}, update);
    expect(merged).toStrictEqual({ a: {} });
    expect(merged).not.toHaveProperty('x');
  });
});

describe('the socket', () => {
  test('fills the store only with answers to the active question', () => {
    // Without an entity id the answer has no bet, and its total of 7 is not taken: the first empty
    // answer to "new" gives 0. The one after bet 2 only ends the answer, so the 7 that came with
    // that bet stays.
    const answer = (subscriptionId: string, entityId?: string) =>
      receive({ type: 'SET', subscriptionId, total: 7, betSlip: entityId ? { entityId } : {} });

    answer('old', '1');
    setActiveSubscriptionId('new');
    answer('old');
    expect(state().totalItems).toBeNull();
    answer('new');
    expect(state().totalItems).toBe(0);
    answer('new', '2');
    answer('new');
    expect(state()).toMatchObject({ totalItems: 7, items: { 2: { selections: [] } } });
    expect(getMyBet('1')).toBeUndefined();
  });

  test('changes the bet or event that a message names, and nothing else', () => {
    set({ entityId: '1', events: [{ eventId: 'e' }] });
    set({ entityId: '2' });
    const other = getMyBet('2');
    const live = { eventStatus: 'LIVE' };
    const tellEvent = (eventId: string, type: string, matchInfo: object) =>
      receive({ type: 'EVENT_UPDATE', eventId, sportEventUpdate: { type, matchInfo } });

    const bet = { cashoutOffer: offerOf('9.10') };
    receive({ type: 'ODDS_UPDATE', betSlipWithCashoutOffer: { entityId: '1', bet } });
    receive({ type: 'ODDS_UPDATE', betSlipWithCashoutOffer: { entityId: '1', bet: {} } });
    expect(getCashoutOfferAmount(getMyBet('1')!)).toBe(9.1);

    // Only the first of these three has an effect: the second is of another type, and the third
    // names an event that no stored bet brought, which must not be added.
    tellEvent('e', 'match-info-updated', live);
    tellEvent('e', 'fixture-updated', { eventStatus: 'ENDED' });
    tellEvent('unknown', 'match-info-updated', live);
    expect(state().events).toEqual({ e: { matchInfo: live } });

    receive({ type: 'UPDATE', betSlip: { entityId: '1', settlement: { status: 'WIN' } } });
    // No bet has this id, and the `constructor` that `items` inherits must not pass for one, so
    // nothing is added.
    receive({ type: 'UPDATE', betSlip: { entityId: 'constructor', currency: 'PLN' } });
    expect(getEffectiveStatus(getMyBet('1')!)).toBe('WIN');
    expect(getCashoutOfferAmount(getMyBet('1')!)).toBeNull();
    expect(Object.keys(state().items)).toEqual(['1', '2']);
    expect(getMyBet('2')).toBe(other);
  });
});

test('a tab lists its bets under their local days, newest first', () => {
  // Month 2 is March. The parts are read as local time, so the expected days do not depend on the
  // time zone; 23:59 and 0:01 lie two minutes apart, yet under two headings.
  const at = (day: number, hour: number, minute: number) =>
    new Date(2030, 2, day, hour, minute).toISOString();
  const byHand = { settlement: { status: 'MANUAL_SETTLED' }, manualSettlement: { status: 'OPEN' } };
  set({ entityId: '1', placeTime: at(1, 23, 59) });
  set({ entityId: '2', placeTime: at(2, 10, 0) });
  set({ entityId: '3', placeTime: at(2, 0, 1) });
  // Without a time the bet sorts as 0 and gets no day heading. Its verdict is OPEN, but the tab
  // goes by the server's own status, so it is listed as completed.
  set({ entityId: '4', placeTime: null, ...byHand });

  expect(myBetsIdsByDates('OPEN')(state())).toEqual(['2030-03-02', '2', '3', '2030-03-01', '1']);
  expect(myBetsIdsByDates('COMPLETED')(state())).toEqual(['4']);
});

test('a tab whose loaded bets have all ended is empty, unless the server has more', () => {
  set({ settlement: { status: 'LOSE' } }, 1);
  expect(myBetsHasDataSelector('OPEN')(state())).toBe(false);
  // Six bets have been asked for: of 1 none is left to load, but of 10 some are, and an open one
  // may be among them.
  set({ settlement: { status: 'LOSE' } }, 10);
  expect(myBetsHasDataSelector('OPEN')(state())).toBe(true);
});

test('bets of one moment keep the order in which the server lists them, on every page', () => {
  // An object lists ids like these in ascending order, 3, 4, 29, 30, so the rows must follow
  // `arrived`, whose order the stable sort keeps for equal times.
  for (const entityId of ['30', '29', '4', '3']) set({ entityId }, 4);
  expect(myBetsIdsByDates('OPEN')(state()).slice(1)).toEqual(['30', '29', '4', '3']);
});

test('until a new answer is whole the last bets stay, without their offers', () => {
  const NOT_POSSIBLE = { cashoutStatus: 'NOT_POSSIBLE' };
  const read = createBetReader('1');
  // `ids` follow the list, but `offers` follow the ascending keys of `items`: the third offer
  // below is that of bet 3, which leads the list.
  const look = () => ({
    ids: myBetsIdsByDates('OPEN')(state()).slice(1),
    offers: Object.values(state().items).map(getCashoutOfferAmount),
    isGone: isBetGoneSelector('1')(state()),
    // Its details may still slide away.
    stake: read(state(), getTotalStake),
  });
  set({ entityId: '2' }, 2);
  set({ entityId: '1', bet: { cashoutOffer: NOT_POSSIBLE } }, 2);

  holdMyBetItems();
  expect(look()).toEqual({ ids: ['2', '1'], offers: [null, null], isGone: false, stake: 10 });
  expect(getMyBet('1')?.bet.cashoutOffer).toEqual(NOT_POSSIBLE);

  set({ entityId: '3' }, 3);
  // One that cannot be read still belongs to the answer.
  receive({ type: 'SET', total: 3, betSlip: { entityId: null } });
  expect(look()).toEqual({
    ids: ['3', '2', '1'],
    offers: [null, null, 8.36],
    isGone: false,
    stake: 10,
  });
  // This third message of three ends the answer, as the unreadable one counted too. Bet 1 is still
  // awaited and is removed, yet the reader goes on giving its stake.
  set({ entityId: '2' }, 3);
  expect(look()).toEqual({ ids: ['3', '2'], offers: [8.36, 8.36], isGone: true, stake: 10 });
});

test.each([
  ['WIN', 18.48, 'WIN', 'OPEN'],
  ['TOTALLY_CASHED_OUT', 8, 'TOTALLY_CASHED_OUT', 'OPEN'],
  ['MANUAL_SETTLED', 20, 'WIN', 'WIN'],
])('a bet settled as %s shows %d', (status, amount, shownStatus, legStatus) => {
  // Each row has both the verdict by hand and the cash-out, so the status alone decides: 20 and
  // the won leg count only for MANUAL_SETTLED, 8 only for the cash-out.
  const slip = slipWith({
    settlement: { status },
    manualSettlement: { status: 'WIN', settlementAmount: '20.00' },
    bet: {
      cashout: { cashout: { cashoutAmount: { returnAmountAfterTax: '8.00' } } },
      settlement: { selectionState: [{ refId: '7', status: 'OPEN' }] },
    },
  });
  expect(getWinAmount(slip)).toBe(amount);
  expect(getEffectiveStatus(slip)).toBe(shownStatus);
  expect(getLegStatus(slip, '7')).toBe(legStatus);
});

test('legs go by start time, unknown ones last, and their names fall back to English, then to Polish', () => {
  const slip = slipWith({
    selections: ['unknown', 'late', 'early'].map((eventId) => ({ refid: eventId, eventId })),
    localizedLabels: [
      {
        refId: 'early',
        eventLabels: { pl: 'Mecz', en: 'Match' },
        marketLabels: { pl: '', en: 'Total' },
        selectionLabels: { pl: 'Poniżej' },
      },
    ],
  });
  const legs = getOrderedLegs(slip, {
    late: { fixture: { startTime: '2030-01-02T10:00:00Z' } },
    early: { fixture: { startTime: '2030-01-01T10:00:00Z' } },
  });
  expect(legs.map(({ refid }) => refid)).toEqual(['early', 'late', 'unknown']);
  const namesOf = (leg: number, language: string) =>
    Object.values(getLegNames(slip, legs[leg]!, language));
  // The empty Polish market name counts as missing and gives way to English, while the selection
  // has only a Polish name, which serves both languages.
  expect(namesOf(0, 'pl')).toEqual(['Mecz', 'Total', 'Poniżej']);
  expect(namesOf(0, 'en')).toEqual(['Match', 'Total', 'Poniżej']);
  expect(namesOf(1, 'en')).toEqual(['', '', '']);
});
