import { useRef, useState } from 'react';
import { useShareBetOnChat } from '@/coupons';
import { useBetSlipPlace } from '../placing/BetSlipPlaceProvider';
import { type IconOf, placedBetCoupon } from './placedBetCoupon';

type Status = 'ready' | 'sharing' | 'shared';

/** Shares the bet that has just been placed, once; after a failure it may be tried again. */
export function useBetSlipSharePlacedBet(iconOf: IconOf) {
  const { sentSlip, ...reply } = useBetSlipPlace();
  const chat = useShareBetOnChat();
  const [orderDate] = useState(() => new Date().toISOString());
  const [status, setStatus] = useState<Status>('ready');
  // The state shows only at the next render, which a second quick press does not wait for.
  const isTakenNow = useRef(false);

  function moveTo(next: Status) {
    isTakenNow.current = next !== 'ready';
    setStatus(next);
  }

  async function share() {
    if (isTakenNow.current) return false;
    const coupon = sentSlip && placedBetCoupon(sentSlip, reply, { orderDate, iconOf });
    moveTo('sharing');
    const isShared = await chat.share(coupon);
    moveTo(isShared ? 'shared' : 'ready');
    return isShared;
  }

  return { share, status };
}
