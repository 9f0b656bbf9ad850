import { createStore } from '@/kit/state';

const NOTIFICATION_ORDER: readonly string[] = ['onesignal', 'regulations', 'bonusFreebets'];

interface NotificationQueueState {
  queue: { id: string; shown: boolean }[];
  /** The one pop-up that may show now. */
  currentNotificationId: string | null;
  /**
   * Adds a pop-up and starts the round again from the first one. Those that are done hand on at
   * once.
   */
  register: (id: string) => void;
  unregister: (id: string) => void;
  /** Hands over to the pop-up after this one. */
  markShown: (id: string) => void;
  /** The pop-up has something to show again; it interrupts no other. */
  resetShown: (id: string) => void;
}

const rank = ({ id }: { id: string }) => NOTIFICATION_ORDER.indexOf(id);

export const useNotificationQueueStore = createStore<NotificationQueueState>((set, get) => {
  const indexOf = (id: string) => get().queue.findIndex((entry) => entry.id === id);
  const withShown = (id: string, shown: boolean) =>
    get().queue.map((entry) => (entry.id === id ? { id, shown } : entry));

  return {
    queue: [],
    currentNotificationId: null,
    register: (id) => {
      if (indexOf(id) >= 0) return;
      const queue = [...get().queue, { id, shown: false }].sort((a, b) => rank(a) - rank(b));
      set({ queue, currentNotificationId: queue[0]?.id ?? null });
    },
    unregister: (id) => {
      const { queue, currentNotificationId: current } = get();
      set({
        queue: queue.filter((entry) => entry.id !== id),
        currentNotificationId: current === id ? null : current,
      });
    },
    markShown: (id) => {
      const index = indexOf(id);
      if (index < 0) return;
      const queue = withShown(id, true);
      set({ queue, currentNotificationId: queue[index + 1]?.id ?? null });
    },
    resetShown: (id) => {
      if (indexOf(id) < 0) return;
      set({
        queue: withShown(id, false),
        currentNotificationId: get().currentNotificationId ?? id,
      });
    },
  };
});

export const canShowNotificationByIdSelector = (id: string) => (state: NotificationQueueState) =>
  state.currentNotificationId === id;
