/*
 * Opens and closes the select modal under one key, so closing needs no handle.
 */
import { openModal, useModalsStore, type ModalConfig } from '@/kit/modals';

const SELECT_MODAL_KEY = 'form-select';

export function openSelectModal(modal: ModalConfig) {
  openModal(SELECT_MODAL_KEY, { contentClassName: 'p-0', ...modal });
}

export function closeSelectModal() {
  useModalsStore.getState().removeModal(SELECT_MODAL_KEY);
}
