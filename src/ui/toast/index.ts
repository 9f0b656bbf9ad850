export { Toast } from './Toast';
export { ToastProvider } from './ToastProvider';
