import { createStore } from '@/kit/state';
import type { ShownToast, ToastRecord } from './types';

/** Of those that pass: one that stays is never pushed out. */
const MAX_PASSING_TOASTS = 3;

interface ToastState {
  /** Oldest first. */
  toasts: ShownToast[];
  /** A toast equal to one in view takes its place and restarts its time. */
  showToast: (toast: ToastRecord) => string;
  /** Lets a passing toast leave with its animation; the host then removes it. */
  hideToast: (id: string) => void;
  removeToast: (id: string) => void;
}

let toastCount = 0;

export const useToastStore = createStore<ToastState>((set, get) => {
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
          : [...(isPassing(toast) ? makeRoom(toasts) : toasts), renewed],
      });
      return id;
    },
    hideToast(id) {
      const { toasts, removeToast } = get();
      const hidden = toasts.find((toast) => toast.id === id);
      if (!hidden) return;
      // What stands among the screens takes its room along, so it does not fade out.
      if (!isPassing(hidden)) return removeToast(id);
      set({
        toasts: toasts.map((toast) => (toast === hidden ? { ...toast, isLeaving: true } : toast)),
      });
    },
    removeToast(id) {
      const { toasts } = get();
      if (toasts.some((toast) => toast.id === id))
        set({ toasts: toasts.filter((toast) => toast.id !== id) });
    },
  };
});

const saysTheSame = (one: ToastRecord, other: ToastRecord) =>
  one.type === other.type &&
  one.message === other.message &&
  one.title === other.title &&
  isPassing(one) === isPassing(other);

export const isPassing = ({ duration }: ToastRecord) => duration !== 'until-closed';

/** Drops a toast that is already fading out, or else the oldest. */
function makeRoom(toasts: ShownToast[]): ShownToast[] {
  const passing = toasts.filter(isPassing);
  if (passing.length < MAX_PASSING_TOASTS) return toasts;
  const dropped = passing.find((toast) => toast.isLeaving) ?? passing[0];
  return toasts.filter((toast) => toast !== dropped);
}
