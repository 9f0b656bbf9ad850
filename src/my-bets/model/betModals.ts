import { isValidElement } from 'react';
import { removeModal, useModalsStore } from '@/kit/modals';

/** A modal knows its bet by its element's prop `myBetId`. The rebetting has none. */
export const MY_BET_MODAL_KEYS = {
  DETAILS: 'details',
  AUTO_CASHOUT: 'auto-cashout',
  TURN_OFF_AUTO_CASHOUT: 'turn-off-auto-cashout',
  CASHOUT: 'cashout-modal',
  REBETTING: 'rebetting-modal',
  SHARE_MY_BET: 'share-my-bet',
} as const;

/** When the list goes or changes. Not "the top modal": that may be somebody else's. */
export function removeMyBetModals() {
  for (const key of Object.values(MY_BET_MODAL_KEYS)) removeModal(key);
}

/** For the end of a request: by then the customer may have opened these modals for another bet. */
export function removeBetModals(myBetId: string, keys: readonly string[]) {
  for (const key of findBetModals(myBetId, keys)) removeModal(key);
}

export function findBetModals(myBetId: string, keys: readonly string[]) {
  return useModalsStore
    .getState()
    .modals.filter(
      ({ key, body }) =>
        keys.includes(key) &&
        isValidElement<{ myBetId?: string }>(body) &&
        body.props.myBetId === myBetId,
    )
    .map(({ key }) => key);
}
