import { prepareSportHierarchyPath } from '@/vocabulary';
import type { BetSlipState } from '../slip/state';
import type { BetSlipSelection } from './schemas';
import {
  betSlipRefIdsByEventIdSelector,
  betSlipSelectionsByEventIdSelector,
  betSlipSelectionSelector,
} from './selectors';

type Read<T> = (selection: BetSlipSelection | undefined) => T;

// One fact each, so that a new price redraws the price of a card and not its names.

const ofSelection =
  <T>(read: Read<T>) =>
  (refId: string) =>
  (state: BetSlipState) =>
    read(betSlipSelectionSelector(refId)(state) ?? undefined);

/** The legs of a bet builder agree on everything about their event, so the first one answers. */
const ofEvent =
  <T>(read: Read<T>) =>
  (eventId: string) =>
  (state: BetSlipState) =>
    read(betSlipSelectionsByEventIdSelector(eventId)(state)[0]);

const pathsOf = (selection: BetSlipSelection | undefined) => ({
  sportPath: selection?.sportNodeId,
  competitionPath: prepareSportHierarchyPath(
    selection?.sportNodeId,
    selection?.categoryNodeId,
    selection?.competitionNodeId,
  ),
});

export const betSlipHasSelectionDataSelector = ofSelection((it) => it !== undefined);
export const betSlipPriceSelector = ofSelection((it) => it?.price);
export const betSlipDateSelector = ofSelection((it) => it?.date);
export const betSlipIsOutrightSelector = ofSelection((it) => it?.outright);
export const betSlipCompetitionNameSelector = ofSelection((it) => it?.eventName);
export const betSlipIsBankerSelector = ofSelection((it) => it?.banker);
export const betSlipIsFantasySelector = ofSelection((it) => it?.fantasy);
export const betSlipSelectionPathsSelector = ofSelection(pathsOf);
export const betSlipSelectionNamesSelector = ofSelection((it) => ({
  marketName: it?.marketName,
  selectionName: it?.selectionName,
}));

export const betSlipHasSelectionDataByEventIdSelector = ofEvent((it) => it !== undefined);
export const betSlipTotalPriceByEventIdSelector = ofEvent((it) => it?.totalPrice);
export const betSlipDateByEventIdSelector = ofEvent((it) => it?.date);
export const betSlipIsOutrightByEventIdSelector = ofEvent((it) => it?.outright);
export const betSlipCompetitionNameByEventIdSelector = ofEvent((it) => it?.eventName);
export const betSlipIsFantasyByEventIdSelector = ofEvent((it) => it?.fantasy);
export const betSlipSelectionPathsByEventIdSelector = ofEvent(pathsOf);

/** Whether a leg draws a line down to the next one: all but the last. */
export const betSlipIsTimelineSelector =
  (eventId: string, refId: string) => (state: BetSlipState) => {
    const last = betSlipRefIdsByEventIdSelector(eventId)(state).at(-1);
    return last !== undefined && last !== refId;
  };
