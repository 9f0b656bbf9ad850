export { showToast } from './showToast';
export { useToastStore } from './store';
export type { ShownToast, ToastLink, ToastOptions, ToastRecord, ToastType } from './types';
