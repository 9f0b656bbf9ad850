import { useEffect, useLayoutEffect, useRef } from 'react';
import type { SocketAccess } from '@/kit/socket';
import { WebSocketMessages } from '@/offer/messages';
import { useBetSlipParams } from '../bet-builder/shownEvent';
import { useBetSlipStore } from '../slip/store';
import { betSlipSubscriptionIdSelector } from '../slip/subId';
import { betSlipCalculateSelector } from './question';
import { betSlipCalculateQuestion as KEY } from './schemas';

const withdrawal = (subId: string) => WebSocketMessages.unsubscribeFrom(KEY, subId);

/** Keeps the server pricing the slip: asks anew when the question changes, withdraws when it ends. */
export function useCalculation({ sendMessage }: SocketAccess) {
  const question = useBetSlipStore(betSlipCalculateSelector(useBetSlipParams()));
  const subId = useBetSlipStore(betSlipSubscriptionIdSelector);
  // An emptied slip has already dropped the id under which it was asked about.
  const askedId = useRef(subId);

  useEffect(() => {
    sendMessage(question || withdrawal(askedId.current), KEY);
    askedId.current = subId;
  }, [question, subId, sendMessage]);

  // An effect of its own, since a new question replaces the last one without a withdrawal. A layout
  // effect, because its clean-up runs before the socket closes.
  useLayoutEffect(() => () => sendMessage(withdrawal(askedId.current), KEY), [sendMessage]);
}
