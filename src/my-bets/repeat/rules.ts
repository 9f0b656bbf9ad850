import type { BetToRestore } from '@/betslip/model';
import { prepareRefIdFromIds } from '@/vocabulary';
import { getTotalStake, parseFigure } from '../model/figures';
import type { InnerLeg, Leg, MyBetSlip } from '../model/schemas';
import { getEffectiveStatus, getLegsForm, isSystemBet } from '../model/status';
import { BetStatus } from '../model/vocabulary';

/** A bet that was not won can be repeated for as long as one of its legs is open. */
export function canRepeatBet(slip: MyBetSlip) {
  const status = getEffectiveStatus(slip);
  if (!status || status === BetStatus.Win || getOpenLegs(slip).length === 0) return false;
  const openCount = parseFigure(slip.bet.settlement?.statistics?.betLegs?.openCount) ?? 0;
  return status === BetStatus.Open || openCount > 0;
}

/** What the slip is handed; nothing when no leg is open. */
export function getBetToRestore(slip: MyBetSlip): BetToRestore | undefined {
  const legs = getOpenLegs(slip);
  if (legs.length === 0) return undefined;
  const plainLegs = legs.filter(({ selections }) => selections.length === 0);
  const builderLegs = legs.flatMap(({ selections }) => selections);
  return {
    refIds: [...plainLegs, ...builderLegs].map((leg) => refIdOf(leg)),
    betSlipType: slip.bet.betType ?? '',
    linkedSelections: getMarginZeroLinkedSelections(legs),
    totalStake: getSlipStake(slip),
  };
}

/** The older builder is copied whole, and a leg of which nothing is said counts as open. */
function getOpenLegs(slip: MyBetSlip) {
  const { selections, bet } = slip;
  if (getLegsForm(slip) === 'one-by-one') return selections;
  const states = bet.settlement?.selectionState ?? [];
  return selections.filter(
    ({ refid }) =>
      !states.some(({ refId, status }) => refId === refid && status !== BetStatus.Open),
  );
}

function getMarginZeroLinkedSelections(legs: Leg[]) {
  return Object.fromEntries(
    legs.flatMap((leg) =>
      leg.marginZero && leg.marginZeroMarketId
        ? [[leg.eventId, { refId: refIdOf(leg, leg.marginZeroMarketId), isMarginZeroActive: true }]]
        : [],
    ),
  );
}

/** The slip takes a system's stake for each of its combinations, not for all of them together. */
function getSlipStake(slip: MyBetSlip) {
  const stake = getTotalStake(slip) ?? undefined;
  if (stake === undefined || !isSystemBet(slip)) return stake;
  const combinations = slip.bet.combinationTypes.reduce(
    (sum, { typeInfo }) => sum + (parseFigure(typeInfo?.combinations) ?? 0),
    0,
  );
  return combinations > 0 ? stake / combinations : undefined;
}

const refIdOf = (leg: InnerLeg, marketId = leg.marketId) =>
  prepareRefIdFromIds(leg.eventId, marketId, leg.selectionId);
