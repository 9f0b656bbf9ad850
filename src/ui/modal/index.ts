export { ModalProvider } from './host/ModalProvider';
export { UnderModals } from './host/UnderModals';
export { Modal } from './Modal';
export { ModalOption } from './ModalOption';
export { ModalTitle, UnseenModalTitle } from './ModalTitle';
export { useLeaveQuestion } from './useLeaveQuestion';
