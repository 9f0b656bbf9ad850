import { closeModal, topModalKeySelector, useModalsStore } from '@/kit/modals';

const START_UP_MODAL = /^(regulations(-confirmation)?$|bonusFreebets$|tutorial-modal-)/;

/**
 * For a screen that closes the modals above it. A start-up pop-up stays, since it waits for an
 * answer.
 */
export function closeModalUnlessStartUp() {
  if (!START_UP_MODAL.test(topModalKeySelector(useModalsStore.getState()) ?? '')) closeModal();
}
