import { ownValue } from '@/kit/data';
import { createStore, createWithEqFunction } from '@/kit/state';
import type { MatchInfo } from '@/offer/records';
import { withoutOffer } from './figures';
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
  /** The ids of `items` in the order of their arrival, which is the server's: newest first. */
  arrived: readonly string[];
  /**
   * The ids of the answer before that the present one has not brought again yet. Those that are
   * left at its end have gone.
   */
  awaited: readonly string[];
  /** How many bets the present answer has brought, odd ones included. */
  answerSize: number;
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
  arrived: [],
  awaited: [],
  answerSize: 0,
  needsRefetch: false,
  nextFrom: INITIAL_BET_SLIP_LIMIT,
  totalItems: null,
};

/** The bets of the list in front. In memory only, and emptied with every new question. */
export const useMyBetsStore = createStore(() => initialState);
export const useMyBetsStoreWithEq = createWithEqFunction(useMyBetsStore);

const { getState, setState } = useMyBetsStore;

export const getMyBet = (entityId: string) => ownValue(getState().items, entityId);

export const clearMyBetItems = () => setState(initialState);

/** The question has ended. Its bets stay in view, without their offers, until the next answer. */
export function holdMyBetItems() {
  setState(({ items, arrived, awaited }) => ({
    activeSubscriptionId: null,
    items: Object.fromEntries(Object.entries(items).map(([id, slip]) => [id, withoutOffer(slip)])),
    arrived: [],
    awaited: [...arrived, ...awaited],
    answerSize: 0,
    needsRefetch: false,
  }));
}

export const setActiveSubscriptionId = (activeSubscriptionId: string) =>
  setState({ activeSubscriptionId });

export const setNextFrom = (nextFrom: number) => setState({ nextFrom });

export const setNeedsRefetch = (needsRefetch: boolean) => setState({ needsRefetch });

/** One bet of the answer. An odd one, which could not be read, only counts. */
export function pushMyBetItem(slip: MyBetSlip | undefined, totalItems: number) {
  setState((state) => ({
    ...(slip && withBet(state, slip)),
    answerSize: state.answerSize + 1,
    totalItems,
  }));
  const { answerSize, nextFrom } = getState();
  if (answerSize >= Math.min(totalItems, nextFrom)) endAnswer();
}

function withBet({ events, items, arrived, awaited }: MyBetsState, slip: MyBetSlip) {
  const { entityId } = slip;
  return {
    events: { ...events, ...getOwnEvents(slip) },
    items: { ...items, [entityId]: slip },
    arrived: arrived.includes(entityId) ? arrived : [...arrived, entityId],
    awaited: awaited.filter((id) => id !== entityId),
  };
}

/** The server has no bet for the question, or none for its next page. */
export function endEmptyAnswer() {
  if (getState().answerSize === 0) setState({ totalItems: 0 });
  endAnswer();
}

/** Whatever the answer has not brought again has left the server's list. */
const endAnswer = () => removeMyBetItem(...getState().awaited);

export function removeMyBetItem(...gone: readonly string[]) {
  if (!gone.some((id) => Object.hasOwn(getState().items, id))) return;
  const isLeft = (id: string) => !gone.includes(id);
  setState(({ items, arrived, awaited }) => ({
    items: Object.fromEntries(Object.entries(items).filter(([id]) => isLeft(id))),
    arrived: arrived.filter(isLeft),
    awaited: awaited.filter(isLeft),
  }));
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
