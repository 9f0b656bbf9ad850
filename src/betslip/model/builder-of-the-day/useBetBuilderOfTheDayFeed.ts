/*
 * Subscribes to the bet builder of the day over the socket while the feature flag is on and starts
 * the settle deadline on its store. The effect's clean-up undoes both when the flag goes off,
 * sendMessage changes or the component unmounts.
 */
import { useEffect } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { startSettleDeadline } from '@/kit/fed-list';
import type { SocketAccess } from '@/kit/socket';
import { BetBuilderOfTheDayQuestion as QUESTION, WebSocketMessages } from '@/offer/messages';
import { useBetBuilderOfTheDayStore } from './store';

/** Keeps the list up to date for as long as its flag is on. */
export function useBetBuilderOfTheDayFeed({ sendMessage }: SocketAccess) {
  const isEnabled = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.BET_BUILDER_OF_THE_DAY_ENABLED),
  );

  useEffect(() => {
    // Nothing was sent, so there is nothing to clean up.
    if (!isEnabled) return undefined;
    sendMessage(WebSocketMessages.subscribeBetBuilderOfTheDay, QUESTION);
    const callOff = startSettleDeadline(useBetBuilderOfTheDayStore);
    return () => {
      callOff();
      sendMessage(WebSocketMessages.unsubscribeFrom(QUESTION), QUESTION);
    };
  }, [isEnabled, sendMessage]);
}
