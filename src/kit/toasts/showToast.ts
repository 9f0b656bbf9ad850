import { useToastStore } from './store';
import type { ToastOptions, ToastType } from './types';

const raise = (type: ToastType) => (message: string, options?: ToastOptions) =>
  useToastStore.getState().showToast({ ...options, message, type });

/** The one way to raise a toast, inside and outside components. Raising gives the toast's id. */
export const showToast = {
  error: raise('error'),
  info: raise('info'),
  success: raise('success'),
  warning: raise('warning'),
  hide: (id: string) => useToastStore.getState().hideToast(id),
  remove: (id: string) => useToastStore.getState().removeToast(id),
};

/**
 * Subscribes to nothing, so a component that raises toasts does not render again for them. @public
 */
export const useToast = () => showToast;
