import { useEffect, useEffectEvent, useState } from 'react';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { openModal } from '@/kit/modals';
import { transformPushedOffer } from '../../model/offerItem';
import { OFFER_QUERY_KEY, OFFER_QUEUE_QUERY_KEY, refetchOffers } from '../../model/offerQueries';
import { openOfferModal } from '../../popup/openOfferModal';
import { useCalendarStore } from '../calendarStore';
import { toCalendarDateKey } from '../localDays';
import type { useTodaysGift } from '../useTodaysGift';
import { CalendarInfoModal } from './CalendarInfoModal';
import { parseCalendarAmount } from './parseCalendarAmount';

/** What the opened box shows. */
export interface OpenedReward {
  /** Null when it cannot be told. */
  amount: number | null;
  /** PLN unless given. */
  currency?: string;
  isBonus: boolean;
}

const CALENDAR_OPEN_OVERLAY_DURATION_MS = 5000;

/**
 * Opens today's gift: first the box, with a glimpse of the reward, then the gift itself. From then
 * on the offer also shows in the customer's lists.
 */
export function useCalendarGiftCardBigOpen({
  today,
  offer,
  action,
}: ReturnType<typeof useTodaysGift>) {
  const [reward, setReward] = useState<OpenedReward>();
  const customerId = useAuthStore(customerIdSelector);
  const isOpening = reward !== undefined;

  function handleOpen() {
    if (isOpening) return;
    setReward(offer ? rewardOfOffer(offer) : rewardOfAction(action?.amount));
    // By the end of the animation the gift may have been taken elsewhere.
    void refetchOffers([OFFER_QUERY_KEY, OFFER_QUEUE_QUERY_KEY]);
  }

  const showGift = useEffectEvent(() => {
    setReward(undefined);
    if (!offer && !action) return;
    // In one go with the modal: the pop-up must not find the offer visible and no modal open.
    if (customerId) useCalendarStore.getState().openDay(customerId, toCalendarDateKey(today));
    if (offer) openOfferModal(transformPushedOffer(offer));
    else if (action) openModal('calendarInfo', <CalendarInfoModal action={action} />);
  });

  useEffect(() => {
    if (!isOpening) return undefined;
    const timer = setTimeout(showGift, CALENDAR_OPEN_OVERLAY_DURATION_MS);
    return () => clearTimeout(timer);
  }, [isOpening]);

  return { handleOpen, reward };
}

function rewardOfOffer(offer: Parameters<typeof transformPushedOffer>[0]): OpenedReward {
  const { offerValue, isBonus } = transformPushedOffer(offer);
  return { amount: offerValue, isBonus };
}

function rewardOfAction(text = ''): OpenedReward {
  const amount = parseCalendarAmount(text);
  return { amount: amount?.value ?? null, currency: amount?.currency, isBonus: false };
}
