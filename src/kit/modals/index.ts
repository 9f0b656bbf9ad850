export {
  ModalEntryContext,
  useCloseModal,
  useIsModalOpen,
  useIsTopModal,
  useModalKey,
  useModalTestId,
  useReadIsModalOpen,
  useUnmountModals,
} from './hooks';
export { findLeaving, isSeen } from './presence';
/** @public */
export { MODAL_SOURCES, ModalSourceProvider, useModalSource } from './source';
export type { ModalStack } from './stack';
export {
  clearModals,
  closeModal,
  openModal,
  openModalAsync,
  previousModalKeySelector,
  removeModal,
  resolveModal,
  topModalKeySelector,
  useModalsStore,
} from './store';
export type { ModalsState } from './store';
export type { ModalBody, ModalButton, ModalConfig } from './types';
export { useOwnModals } from './useOwnModals';
