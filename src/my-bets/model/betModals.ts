import { isValidElement, useEffect } from 'react';
import { removeModal, useCloseModal, useModalsStore } from '@/kit/modals';
import { isBetGoneSelector } from './selectors';
import { useMyBetsStore } from './store';

/** A modal knows its bet by its element's prop `myBetId`. The success and the rebetting have none. */
export const MY_BET_MODAL_KEYS = {
  DETAILS: 'details',
  AUTO_CASHOUT: 'auto-cashout',
  TURN_OFF_AUTO_CASHOUT: 'turn-off-auto-cashout',
  CASHOUT: 'cashout-modal',
  CASHOUT_SUCCESS: 'cashout-success',
  REBETTING: 'rebetting-modal',
  SHARE_MY_BET: 'share-my-bet',
} as const;

/** When the list goes or changes. Not "the top modal": that may be somebody else's. */
export function removeMyBetModals() {
  for (const key of Object.values(MY_BET_MODAL_KEYS)) removeModal(key);
}

/** For the end of a request: by then the customer may have opened these modals for another bet. */
export function removeBetModals(myBetId: string, keys: readonly string[]) {
  for (const { key, body } of useModalsStore.getState().modals) {
    const isOfBet = isValidElement<{ myBetId?: string }>(body) && body.props.myBetId === myBetId;
    if (isOfBet && keys.includes(key)) removeModal(key);
  }
}

/** A modal outlasts a refetch, unless its bet does not come back: it has ended meanwhile. */
export function useCloseWhenBetIsGone(myBetId: string) {
  const isGone = useMyBetsStore(isBetGoneSelector(myBetId));
  const close = useCloseModal();
  useEffect(() => {
    if (isGone) close();
  }, [isGone, close]);
}
