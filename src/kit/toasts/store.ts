import { createStore } from '@/kit/state';
import type { ShownToast, ToastRecord } from './types';

const MAX_TOASTS = 3;

interface ToastState {
  /** Oldest first. */
  toasts: ShownToast[];
  /** A toast equal to one in view takes its place and restarts its time. */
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
      const { toasts } = get();
      const equal = toasts.find((shown) => !shown.isLeaving && saysTheSame(shown, toast));
      const id = equal?.id ?? `toast-${++toastCount}`;
      const renewed = { ...toast, id };
      set({
        toasts: equal
          ? toasts.map((shown) => (shown === equal ? renewed : shown))
          : [...makeRoom(toasts), renewed],
      });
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

const saysTheSame = (one: ToastRecord, other: ToastRecord) =>
  one.type === other.type && one.message === other.message && one.title === other.title;

/** Drops a toast that is already fading out, or else the oldest that would close by itself. */
function makeRoom(toasts: ShownToast[]): ShownToast[] {
  if (toasts.length < MAX_TOASTS) return toasts;
  const dropped =
    toasts.find((toast) => toast.isLeaving) ??
    toasts.find(({ duration }) => duration !== 'until-closed') ??
    toasts[0];
  return toasts.filter((toast) => toast !== dropped);
}
