import {
  CHAT_BET_STATUS,
  couponBuilderLegs,
  type CouponDraft,
  couponPosition,
  MY_BET_SELECTION_TO_CHAT_POSITION_STATUS_MAP as POSITION_STATUS,
} from '@/coupons';
import type { SportHierarchyDetails } from '@/hierarchy';
import { toDecimalText } from '@/kit/decimal';
import { parseFigure } from '../model/figures';
import { getLegNames, getOrderedLegs } from '../model/legs';
import type { InnerLeg, MyBetSlip } from '../model/schemas';
import { getChatType, getLegsForm, isFantasyBet } from '../model/status';
import { BetStatus } from '../model/vocabulary';

interface Surroundings {
  language: string;
  sportHierarchyDetails: SportHierarchyDetails;
}

/**
 * A placed bet as the chat shows it; nothing for what it cannot show. What the bet lacks stays
 * missing, for the chat's check to refuse.
 */
export function myBetCoupon(slip: MyBetSlip, surroundings: Surroundings): CouponDraft | undefined {
  const { bet } = slip;
  const betType = getChatType(slip);
  if (!betType) return undefined;

  const status = resolveStatus(slip, bet.betStatus);
  const potentialWin = parseFigure(bet.total?.maxPotentialReturnAfterTax);
  return {
    fantasy: isFantasyBet(slip),
    betType,
    status: status && CHAT_BET_STATUS[status],
    totalFactor: bet.maxCombinationPrice?.toString(),
    orderDate: slip.placeTime,
    barcode: slip.entityId,
    potentialWin: potentialWin ? toDecimalText(potentialWin, 2) : null,
    currency: slip.currency,
    positions: getPositions(slip, surroundings),
  };
}

function getPositions(slip: MyBetSlip, { language, sportHierarchyDetails }: Surroundings) {
  const events = Object.fromEntries(
    slip.events.map(({ eventId, startTime, fixture }) => [
      eventId,
      { fixture: { startTime: startTime ?? fixture?.startTime } },
    ]),
  );
  const legs = getOrderedLegs(slip, events);

  const position = (leg: InnerLeg) =>
    couponPosition({
      ...getLegNames(slip, leg, language),
      positionId: Number(leg.refid),
      status: getPositionStatus(slip, leg),
      factorValue: leg.price?.toString(),
      eventId: leg.eventId,
      eventDate: events[leg.eventId]?.fixture.startTime,
      sportTypeId: leg.sportId,
      iconUrl: getSportIcon(sportHierarchyDetails, leg),
    });

  const builderPosition = (leg: InnerLeg, place: number, innerLegs: InnerLeg[]) => ({
    ...position(leg),
    positionId: place + 1,
    ...couponBuilderLegs(
      innerLegs.map((inner) => ({
        ...getLegNames(slip, inner, language),
        status: getPositionStatus(slip, inner) ?? POSITION_STATUS.OPEN,
        stakeId: inner.refid,
      })),
    ),
  });

  const form = getLegsForm(slip);
  if (form === 'one-by-one') {
    const onEventOf = (leg: InnerLeg) => legs.filter(({ eventId }) => eventId === leg.eventId);
    return legs
      .filter((leg) => onEventOf(leg)[0] === leg)
      .map((leg, place) => ({ ...builderPosition(leg, place, onEventOf(leg)), factorValue: '' }));
  }
  return legs.map((leg, place) =>
    form === 'grouped' && leg.selections.length > 0
      ? builderPosition(leg, place, leg.selections)
      : position(leg),
  );
}

function getPositionStatus(slip: MyBetSlip, { refid }: InnerLeg) {
  const state = slip.bet.state?.betLegs.find(({ betLegId }) => betLegId === refid);
  const status = resolveStatus(slip, state?.status);
  return status && POSITION_STATUS[status];
}

/** The chat knows no settlement by hand: it is told the verdict, or "open" while there is none. */
function resolveStatus({ manualSettlement }: MyBetSlip, status?: BetStatus | null) {
  if (status !== BetStatus.ManualSettled) return status;
  const verdict = manualSettlement?.status;
  return verdict && verdict !== BetStatus.ManualSettled ? verdict : BetStatus.Open;
}

function getSportIcon(details: SportHierarchyDetails, leg: InnerLeg) {
  const sport = [...details.values()].find(
    ({ sportId, categoryId, competitionId }) =>
      sportId === leg.sportId && !categoryId && !competitionId,
  );
  return sport?.icon ?? '';
}
