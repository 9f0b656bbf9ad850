export { showToast } from './showToast';
export { isPassing, useToastStore } from './store';
export type { ShownToast, ToastLink, ToastOptions, ToastRecord, ToastType } from './types';
