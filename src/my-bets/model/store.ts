import { ownValue } from '@/kit/data';
import { createStore, createWithEqFunction } from '@/kit/state';
import type { MatchInfo } from '@/offer/records';
import { getOwnEvents } from './legs';
import { mergeDelta } from './mergeDelta';
import { type CashoutOffer, type MyBetEvents, MyBetSlip } from './schemas';
import { AUTO_CASHOUT_CONFIG_STATUS, INITIAL_BET_SLIP_LIMIT } from './vocabulary';

export interface MyBetsState {
  /** The question whose bets are taken. */
  activeSubscriptionId: string | null;
  events: MyBetEvents;
  /** By entity id. */
  items: Readonly<Record<string, MyBetSlip>>;
  needsRefetch: boolean;
  /** How many bets have been asked for so far. */
  nextFrom: number;
  /** How many bets match the question; null until its first answer. */
  totalItems: number | null;
}

const initialState: MyBetsState = {
  activeSubscriptionId: null,
  events: {},
  items: {},
  needsRefetch: false,
  nextFrom: INITIAL_BET_SLIP_LIMIT,
  totalItems: null,
};

/** The bets of the list in front. In memory only, and emptied with every new question. */
export const useMyBetsStore = createStore(() => initialState);
export const useMyBetsStoreWithEq = createWithEqFunction(useMyBetsStore);

const { getState, setState } = useMyBetsStore;

export const getMyBet = (entityId: string) => ownValue(getState().items, entityId);

export const clearMyBetItems = (nextFrom = INITIAL_BET_SLIP_LIMIT) =>
  setState({ ...initialState, nextFrom });

export const setActiveSubscriptionId = (activeSubscriptionId: string) =>
  setState({ activeSubscriptionId });

export const setNextFrom = (nextFrom: number) => setState({ nextFrom });

export const setNeedsRefetch = (needsRefetch: boolean) => setState({ needsRefetch });

export const updateTotalItems = (totalItems: number) => setState({ totalItems });

export function pushMyBetItem(slip: MyBetSlip, totalItems: number) {
  setState(({ events, items }) => ({
    events: { ...events, ...getOwnEvents(slip) },
    items: { ...items, [slip.entityId]: slip },
    totalItems,
  }));
}

export function removeMyBetItem(entityId: string) {
  const { [entityId]: removed, ...items } = getState().items;
  if (removed) setState({ items });
}

/** The delta comes unchecked, so the merged bet passes the schema again. */
export function updateMyBetItem(entityId: string, delta: object) {
  changeSlip(entityId, (slip) => MyBetSlip.parse(mergeDelta(slip, { ...delta, entityId })));
}

export function updateMyBetEvent(eventId: string, matchInfo: MatchInfo) {
  const { events } = getState();
  const event = ownValue(events, eventId);
  if (event) setState({ events: { ...events, [eventId]: { ...event, matchInfo } } });
}

export function updateMyBetItemCashout(entityId: string, cashoutOffer: CashoutOffer) {
  changeSlip(entityId, (slip) => ({ ...slip, bet: { ...slip.bet, cashoutOffer } }));
}

/** Null switches it off. A bet that came without the record waits for the socket to bring it. */
export function setAutoCashoutConfig(entityId: string, targetAmount: number | null) {
  const { CONFIGURED, NOT_CONFIGURED } = AUTO_CASHOUT_CONFIG_STATUS;
  const autoCashoutConfigured =
    targetAmount === null
      ? { autoCashoutConfigStatus: NOT_CONFIGURED }
      : { autoCashoutConfigStatus: CONFIGURED, config: { targetAmount } };

  changeSlip(entityId, (slip) =>
    slip.bet.autoCashoutConfigured
      ? { ...slip, bet: { ...slip.bet, autoCashoutConfigured } }
      : slip,
  );
}

function changeSlip(entityId: string, change: (slip: MyBetSlip) => MyBetSlip) {
  const slip = getMyBet(entityId);
  if (slip) setState(({ items }) => ({ items: { ...items, [entityId]: change(slip) } }));
}
