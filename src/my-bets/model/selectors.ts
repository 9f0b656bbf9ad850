import dayjs from 'dayjs';
import { ownValue } from '@/kit/data';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import type { MyBetSlip } from './schemas';
import { isOpenBet } from './status';
import type { MyBetsState } from './store';
import { BetStatus, type TabStatus } from './vocabulary';

const DATE_KEY = /^\d{4}-\d{2}-\d{2}$/;

export const isDateKey = (entry: string) => DATE_KEY.test(entry);

/** By the status as the server gives it: a bet settled by hand is completed, whatever the verdict. */
export function belongsToTab(slip: MyBetSlip, tab: TabStatus): boolean {
  return (slip.settlement?.status === BetStatus.Open) === (tab === MY_BET_TAB_STATUS.OPEN);
}

/**
 * The list's rows, newest first: a local day as "YYYY-MM-DD", then the ids of that day's bets. Those
 * of one second keep the order of their arrival.
 */
export const myBetsIdsByDates = (tab: TabStatus) => (state: MyBetsState) => {
  const placed = [...state.arrived, ...state.awaited]
    .flatMap((entityId) => ownValue(state.items, entityId) ?? [])
    .filter((slip) => belongsToTab(slip, tab))
    .map(getPlacing)
    .sort((a, b) => b.time - a.time);
  return placed.flatMap(({ day, entityId }, index) =>
    !day || day === placed[index - 1]?.day ? [entityId] : [day, entityId],
  );
};

export const myBetsIsLoadingSelector = (state: MyBetsState) => state.totalItems === null;

export const myBetsHasMoreItemsSelector = ({ totalItems, nextFrom }: MyBetsState) =>
  totalItems !== null && nextFrom < totalItems;

export const myBetsHasDataSelector = (tab: TabStatus) => (state: MyBetsState) =>
  Boolean(state.totalItems) &&
  (myBetsHasMoreItemsSelector(state) ||
    Object.values(state.items).some((slip) => belongsToTab(slip, tab)));

/**
 * True once the list no longer has the bet. Before the list's first answer nobody knows, so it is
 * false.
 */
export const isBetGoneSelector = (entityId: string) => (state: MyBetsState) =>
  state.totalItems !== null && !Object.hasOwn(state.items, entityId);

export const isBetOverSelector = (entityId: string) => (state: MyBetsState) => {
  const slip = ownValue(state.items, entityId);
  return slip ? !isOpenBet(slip) : isBetGoneSelector(entityId)(state);
};

// Every offer change runs the list's selector: dates are parsed only for the bet that changed.
const placings = new WeakMap<MyBetSlip, { entityId: string; time: number; day?: string }>();

function getPlacing(slip: MyBetSlip) {
  const known = placings.get(slip);
  if (known) return known;
  const date = dayjs(slip.placeTime ?? null);
  const placing = date.isValid()
    ? { entityId: slip.entityId, time: date.valueOf(), day: date.format('YYYY-MM-DD') }
    : { entityId: slip.entityId, time: 0 };
  placings.set(slip, placing);
  return placing;
}
