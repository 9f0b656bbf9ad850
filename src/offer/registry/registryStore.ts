import { createStore } from '@/kit/state';
import type { EventStates } from './eventState';

export const REGISTERED_EVENTS_CATEGORIES = {
  BASES_BY_IDS: 'BASES_BY_IDS',
  BASES_BY_PATH: 'BASES_BY_PATH',
  DETAILS_BY_ID: 'DETAILS_BY_ID',
} as const;
export type RegisteredCategory = keyof typeof REGISTERED_EVENTS_CATEGORIES;

/** In the order in which a batch hands them over. */
export const REGISTERED_EVENTS_ACTIONS = {
  SET: 'set',
  ADD: 'add',
  UPDATE: 'update',
  DELETE: 'delete',
} as const;
export type RegisteredAction =
  (typeof REGISTERED_EVENTS_ACTIONS)[keyof typeof REGISTERED_EVENTS_ACTIONS];

export interface Registration {
  /** Paths or event ids, as the category says. */
  data: string | ReadonlySet<string>;
  /** Further fields of the question. */
  subscriptionParams?: { live?: boolean; size?: number; query?: Record<string, unknown> };
  onMessage: (states: EventStates, action: RegisteredAction) => void;
}

export type Registry = ReadonlyMap<RegisteredCategory, ReadonlyMap<string, Registration>>;

interface RegisterEventsState {
  registry: Registry;
  subscribe: (category: RegisteredCategory, key: string, registration: Registration) => void;
  unsubscribe: (category: RegisteredCategory, key: string) => void;
}

/** Lists say here what they want to see, while they have focus; none of them knows the socket. */
export const useRegisterEventsStore = createStore<RegisterEventsState>((set, get) => ({
  registry: new Map(),

  subscribe(category, key, registration) {
    const { registry } = get();
    set({
      registry: new Map(registry).set(
        category,
        new Map(registry.get(category)).set(key, registration),
      ),
    });
  },

  unsubscribe(category, key) {
    const registry = new Map(get().registry);
    const others = new Map(registry.get(category));
    if (!others.delete(key)) return;
    if (others.size > 0) registry.set(category, others);
    else registry.delete(category);
    set({ registry });
  },
}));
