export { showToast } from './showToast';
export { useToastStore } from './store';
export type { ShownToast, ToastLink, ToastRecord, ToastType } from './types';
