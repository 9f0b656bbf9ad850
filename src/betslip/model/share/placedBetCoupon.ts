import { CURRENCY, formatOdds } from '@/app/format';
import {
  CHAT_BET_STATUS,
  CHAT_BET_TYPE,
  CHAT_POSITION_STATUS,
  couponBuilderLegs,
  type CouponDraft,
  couponPosition,
  type SharedBetData,
} from '@/coupons';
import { toDecimalText } from '@/kit/decimal';
import type { BetSlipPlaceResponse } from '../placing/schemas';
import type { BetSlipSelection } from '../selections/schemas';
import { betSlipSelectionsSelector, groupByEvent } from '../selections/selectors';
import type { BetSlipState } from '../slip/state';
import { betSlipCalculateBetType } from '../slip/tabs';
import { BetType } from '../vocabulary';

/** The address of a sport's icon, from the sport tree. */
export type IconOf = (sportNodeId: string) => string | null | undefined;

interface Surroundings {
  orderDate: string;
  iconOf: IconOf;
}

const CHAT_BET_TYPES: Partial<Record<BetType, SharedBetData['betType']>> = {
  [BetType.SINGLE]: CHAT_BET_TYPE.SINGLE,
  [BetType.COMBO]: CHAT_BET_TYPE.ACCUMULATOR,
  [BetType.ACCUMULATOR_BUILDER]: CHAT_BET_TYPE.ACCBETBUILDER,
};

/** The bet that has just been placed, as the chat shows it. A system makes no coupon. */
export function placedBetCoupon(
  slip: BetSlipState,
  reply: Partial<BetSlipPlaceResponse>,
  { orderDate, iconOf }: Surroundings,
): CouponDraft | undefined {
  const betType = CHAT_BET_TYPES[betSlipCalculateBetType(slip)];
  const { entityId, maxTotalPrice = 0, maxPotentialReturnAfterTax, ticketCount = 1 } = reply;
  if (!betType || !entityId) return undefined;

  const tickets = reply.multiwin ? Math.max(ticketCount, 1) : 1;
  const selections = betSlipSelectionsSelector(slip).sort(
    (a, b) => Number(a.date) - Number(b.date),
  );
  return {
    fantasy: selections.some(({ fantasy }) => fantasy),
    status: CHAT_BET_STATUS.OPEN,
    totalFactor: formatOdds(maxTotalPrice),
    orderDate,
    barcode: entityId,
    potentialWin: maxPotentialReturnAfterTax
      ? toDecimalText(maxPotentialReturnAfterTax / tickets, 2)
      : null,
    currency: CURRENCY.PLN,
    betType,
    positions: groupByEvent(selections).map((legs, index) => ({
      ...position(legs[0], index + 1, iconOf),
      ...(legs.length > 1 && asBetBuilder(legs)),
    })),
  };
}

const position = (selection: BetSlipSelection, positionId: number, iconOf: IconOf) =>
  couponPosition({
    positionId,
    status: CHAT_POSITION_STATUS.OPEN,
    factorValue: formatOdds(selection.price),
    eventId: selection.eventId,
    eventDate: selection.date?.toISOString(),
    eventName: selection.eventName,
    marketName: selection.marketName,
    selectionName: selection.selectionName,
    sportTypeId: selection.sportId,
    iconUrl: (selection.sportNodeId && iconOf(selection.sportNodeId)) ?? '',
  });

const asBetBuilder = (legs: [BetSlipSelection, ...BetSlipSelection[]]) => ({
  factorValue: formatOdds(legs[0].totalPrice),
  sportTypeId: '',
  ...couponBuilderLegs(
    legs.map((leg, index) => ({
      ...leg,
      status: CHAT_POSITION_STATUS.OPEN,
      stakeId: String(index + 1),
    })),
  ),
});
