import { closeModal, topModalKeySelector, useModalsStore } from '@/kit/modals';

const START_UP_MODAL = /^(regulations(-confirmation)?$|bonusFreebets$|tutorial-modal-)/;

/** For a screen that clears its way: a start-up pop-up waits for an answer, and stays. */
export function closeModalUnlessStartUp() {
  if (!START_UP_MODAL.test(topModalKeySelector(useModalsStore.getState()) ?? '')) closeModal();
}
