import { createStore } from '@/kit/state';
import type { ShownToast, ToastRecord } from './types';

const MAX_TOASTS = 3;

interface ToastState {
  /** Oldest first. */
  toasts: ShownToast[];
  showToast: (toast: ToastRecord) => string;
  /** Lets the toast leave with its animation; the host then removes it. */
  hideToast: (id: string) => void;
  removeToast: (id: string) => void;
}

let toastCount = 0;

export const useToastStore = createStore<ToastState>((set, get) => {
  const isShown = (id: string) => get().toasts.some((toast) => toast.id === id);

  return {
    toasts: [],
    showToast(toast) {
      const id = `toast-${++toastCount}`;
      set({ toasts: [...makeRoom(get().toasts), { ...toast, id }] });
      return id;
    },
    hideToast(id) {
      if (!isShown(id)) return;
      set({
        toasts: get().toasts.map((toast) =>
          toast.id === id ? { ...toast, isLeaving: true } : toast,
        ),
      });
    },
    removeToast(id) {
      if (isShown(id)) set({ toasts: get().toasts.filter((toast) => toast.id !== id) });
    },
  };
});

/** One that is leaving anyway gives up its place before the oldest has to. */
function makeRoom(toasts: ShownToast[]): ShownToast[] {
  if (toasts.length < MAX_TOASTS) return toasts;
  const dropped = toasts.find((toast) => toast.isLeaving) ?? toasts[0];
  return toasts.filter((toast) => toast !== dropped);
}
