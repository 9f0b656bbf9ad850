import { useEffect } from 'react';
import type { z } from 'zod';
import type { StoreApi } from 'zustand';
import { useFocusEffect } from '@/kit/focus';
import { useBetweenRenders } from '@/kit/hooks';
import { captureException } from '@/kit/reporting';
import { createPersistedStore, createStore, type StoreInitializer } from '@/kit/state';
import {
  type EventStates,
  type RegisteredAction,
  type RegisteredCategory,
  type Registration,
  useRegisterEventsStore,
} from '@/offer/registry';
import { type PlacedEvents, withEvents, withoutEvents, withUpdates } from './events';

export type EventPlace = Record<RegisteredAction, (received: EventStates) => void> & {
  data: PlacedEvents;
  /** The server has answered, be it with no events. */
  hasAnswer: boolean;
  clear: () => void;
};

/** Gives the fields that are written together with the new events. */
type SideEffect<Extra> = (data: PlacedEvents, received: EventStates) => Partial<Extra>;

interface Options<Extra> {
  /** The list's key in the registry. */
  subscriptionId: string;
  category: RegisteredCategory;
  subscriptionParams?: Registration['subscriptionParams'];
  clearOnBlur?: boolean;
  /** Empties the list when it is asked for something else. */
  clearOnChange?: boolean;
  extraSlice: (set: (fields: Partial<Extra>) => void, get: () => EventPlace & Extra) => Extra;
  /** `onDelete` also follows an update that closed events. */
  sideEffects?: Partial<Record<`on${Capitalize<RegisteredAction>}`, SideEffect<Extra>>> & {
    onClear?: () => Partial<Extra>;
  };
  /** Keeps the extra fields, or what `pick` takes of them, over a restart; never the events. */
  persist?: {
    version: number;
    schema: z.ZodType<Partial<EventPlace & Extra>>;
    pick?: (state: Extra) => object;
  };
}

const NO_EVENTS: PlacedEvents = new Map();
/** How long a batch of replies may wait for the cards that a scroll is mounting. */
const MAX_WAIT_MS = 150;

/** A list of events that the notifications socket feeds: its store, and the component that asks. */
export function generateEventPlace<Extra extends object>(options: Options<Extra>) {
  const { subscriptionId, category, subscriptionParams, clearOnBlur, clearOnChange } = options;
  const { onSet, onAdd, onUpdate, onDelete, onClear } = options.sideEffects ?? {};

  const initialize: StoreInitializer<EventPlace & Extra> = (setState, get) => {
    const set = setState as StoreApi<Partial<EventPlace> | Partial<Extra>>['setState'];
    const write = (data: PlacedEvents, received: EventStates, effect?: SideEffect<Extra>) =>
      set({ data, ...effect?.(data, received) });

    return {
      data: NO_EVENTS,
      hasAnswer: false,
      set(received) {
        const data = withEvents(NO_EVENTS, received);
        set({ data, hasAnswer: true, ...onSet?.(data, received) });
      },
      add: (received) => write(withEvents(get().data, received), received, onAdd),
      delete: (received) => write(withoutEvents(get().data, received), received, onDelete),
      update(received) {
        const { data, closed } = withUpdates(get().data, received);
        set({
          data,
          ...onUpdate?.(data, received),
          ...(closed.size > 0 && onDelete?.(data, closed)),
        });
      },
      clear: () => set({ data: NO_EVENTS, hasAnswer: false, ...onClear?.() }),
      ...options.extraSlice(set, get),
    };
  };

  const { persist } = options;
  const store = persist
    ? createPersistedStore<EventPlace & Extra>(
        {
          name: `eventPlace-${subscriptionId}`,
          pick: (state) => ({ ...state, data: undefined, hasAnswer: undefined }),
          ...persist,
        },
        initialize,
      )
    : createStore(initialize);

  const { clear } = store.getState();

  function apply(states: EventStates, action: RegisteredAction) {
    try {
      store.getState()[action](states);
    } catch (error) {
      captureException(error, { tags: { type: `[eventPlace] ${action}` } });
    }
  }

  /** Asks while its screen has focus. The events stay under another screen, and go with it. */
  function Subscriber({ data }: Pick<Registration, 'data'>) {
    const betweenRenders = useBetweenRenders(MAX_WAIT_MS);

    useFocusEffect(() => {
      let isAsking = true;
      const onMessage: Registration['onMessage'] = (states, action) =>
        betweenRenders(() => isAsking && apply(states, action));
      const { subscribe, unsubscribe } = useRegisterEventsStore.getState();
      subscribe(category, subscriptionId, { data, subscriptionParams, onMessage });
      return () => {
        isAsking = false;
        if (clearOnBlur) clear();
        unsubscribe(category, subscriptionId);
      };
    }, [data, betweenRenders]);

    useEffect(() => {
      if (clearOnChange) clear();
    }, [data]);
    useEffect(() => clear, []);

    return null;
  }

  return [store, Subscriber] as const;
}
