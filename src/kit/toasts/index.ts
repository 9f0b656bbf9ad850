export { showToast } from './showToast';
export { isPassing, useToastStore } from './store';
export type { ShownToast, ToastLink, ToastOptions, ToastType } from './types';
