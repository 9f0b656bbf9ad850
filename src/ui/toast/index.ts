export { StayingToasts } from './StayingToasts';
export { Toast } from './Toast';
export { ToastProvider } from './ToastProvider';
