import { useRef, useState } from 'react';
import { useShareBetOnChat } from '@/coupons';
import { useBetSlipPlace } from '../placing/BetSlipPlaceProvider';
import { type IconOf, placedBetCoupon } from './placedBetCoupon';

/** Shares the bet that has just been placed, once; after a failure it may be tried again. */
export function useBetSlipSharePlacedBet(iconOf: IconOf) {
  const { sentSlip, ...reply } = useBetSlipPlace();
  const chat = useShareBetOnChat();
  const [orderDate] = useState(() => new Date().toISOString());
  const [isTaken, setIsTaken] = useState(false);
  // The state shows only at the next drawing, which a second quick press does not wait for.
  const isTakenNow = useRef(false);

  function markTaken(taken: boolean) {
    isTakenNow.current = taken;
    setIsTaken(taken);
  }

  async function share() {
    if (isTakenNow.current) return false;
    const coupon = sentSlip && placedBetCoupon(sentSlip, reply, { orderDate, iconOf });
    markTaken(true);
    const isShared = await chat.share(coupon);
    markTaken(isShared);
    return isShared;
  }

  return { share, canShare: !isTaken };
}
