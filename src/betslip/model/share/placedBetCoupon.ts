/*
 * Turns a slip and the answer to its placing into the draft of a chat coupon. The kind of bet is
 * worked out first, since a kind without a chat name ends the work, as does a missing id. The
 * selections are then put in order of date and grouped by event, and each group becomes one
 * position; a group of several legs has its single-selection fields overwritten by those of a bet
 * builder.
 */
import { CURRENCY, formatOdds } from '@/app/format';
import {
  CHAT_BET_STATUS,
  CHAT_POSITION_STATUS,
  couponBuilderLegs,
  type CouponDraft,
  couponPosition,
} from '@/coupons';
import { toDecimalText } from '@/kit/decimal';
import type { BetSlipPlaceResponse } from '../placing/schemas';
import type { BetSlipSelection } from '../selections/schemas';
import { betSlipSelectionsSelector, groupByEvent } from '../selections/selectors';
import { BET_TYPES } from '../slip/betTypes';
import type { BetSlipState } from '../slip/state';
import { betSlipCalculateBetType } from '../slip/tabs';

/** The address of a sport's icon, from the sport tree. */
export type IconOf = (sportNodeId: string) => string | null | undefined;

/**
 * Both come from the caller; its date is fixed once, so a second try at sharing carries the same
 * one.
 */
interface Surroundings {
  orderDate: string;
  iconOf: IconOf;
}

/** The bet that has just been placed, as the chat shows it; nothing for what it cannot show. */
export function placedBetCoupon(
  slip: BetSlipState,
  reply: Partial<BetSlipPlaceResponse>,
  { orderDate, iconOf }: Surroundings,
): CouponDraft | undefined {
  const betType = BET_TYPES[betSlipCalculateBetType(slip)].chatType;
  const { entityId, maxTotalPrice = 0, maxPotentialReturnAfterTax, ticketCount = 1 } = reply;
  if (!betType || !entityId) return undefined;

  // The return in the answer is for the whole multiwin bet, while the coupon shows one ticket:
  // 123.2 for 2 tickets gives 61.60. The lower bound of 1 keeps a count of 0 from dividing by
  // zero.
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

/**
 * Spread after the plain position, so these fields win: the price becomes that of the whole
 * builder, and the legs are numbered from 1.
 */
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
