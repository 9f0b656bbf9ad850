export { ModalProvider } from './host/ModalProvider';
export { UnderModals } from './host/UnderModals';
export { LeaveQuestion } from './LeaveQuestion';
export { Modal } from './Modal';
export { ModalOption } from './ModalOption';
