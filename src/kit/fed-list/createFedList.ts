import { shallowEqual } from 'fast-equals';
import { IdMap } from '../id-map';
import { createStore, type StoreHook } from '../state';

export interface FedList<Item> {
  /** In display order; null until the first full list has come. */
  ids: readonly string[] | null;
  items: IdMap<Item>;
  /** The feed has had its time to answer: a list that is still missing is no longer awaited. */
  settleDeadlineReached: boolean;
  setItems: (items: readonly Item[]) => void;
  /** Puts the item at an index, last without one. A listed item moves there. */
  activate: (item: Item, index?: number) => void;
  deactivate: (id: string) => void;
  /** Does nothing for an unknown id. */
  update: (id: string, change: (item: Item) => Item) => void;
  setSettleDeadlineReached: (isReached: boolean) => void;
}

export type FedListStatus = 'loading' | 'ready' | 'empty' | 'unavailable';

interface Options<Item> {
  /** Gives the new item back with those parts of the stored one that have not changed. */
  keepUnchanged?: (stored: Item, next: Item) => Item;
}

/** The store of a list that a socket sends whole and then keeps up to date. */
export function createFedList<Item extends { id: string }>({
  keepUnchanged = (_, next) => next,
}: Options<Item> = {}): StoreHook<FedList<Item>> {
  return createStore<FedList<Item>>((set, get) => {
    function refresh(item: Item) {
      const stored = get().items.get(item.id);
      return stored ? keepUnchanged(stored, item) : item;
    }

    return {
      ids: null,
      items: IdMap.empty(),
      settleDeadlineReached: false,

      setItems(list) {
        const items = list.reduce(
          (map, item) => map.set(item.id, refresh(item)),
          IdMap.empty<Item>(),
        );
        // A feed may send its whole list again because one price has moved. With the same ids,
        // whoever renders the list must not render again.
        const { ids } = get();
        set({ ids: shallowEqual(ids, items.keys()) ? ids : items.keys(), items });
      },

      activate(item, index = Infinity) {
        const { ids, items } = get();
        const nextIds = ids && ids.filter((id) => id !== item.id);
        nextIds?.splice(Math.max(index, 0), 0, item.id);
        set({ ids: nextIds, items: items.set(item.id, refresh(item)) });
      },

      deactivate(id) {
        const { ids, items } = get();
        if (items.has(id))
          set({ ids: ids && ids.filter((other) => other !== id), items: items.delete(id) });
      },

      update(id, change) {
        const items = get().items.update(id, change);
        if (items !== get().items) set({ items });
      },

      setSettleDeadlineReached: (settleDeadlineReached) => set({ settleDeadlineReached }),
    };
  });
}

export function fedListStatusSelector<Item>({
  ids,
  settleDeadlineReached,
}: FedList<Item>): FedListStatus {
  if (ids) return ids.length > 0 ? 'ready' : 'empty';
  return settleDeadlineReached ? 'unavailable' : 'loading';
}

/** How long a section of a page waits for its list before it is left out. */
const SECTION_DEADLINE_MS = 10_000;

/** Starts the deadline of a feed's first answer. Returns the function that cancels it. */
export function startSettleDeadline<Item>(
  list: StoreHook<FedList<Item>>,
  deadlineMs = SECTION_DEADLINE_MS,
) {
  const timer = setTimeout(() => list.getState().setSettleDeadlineReached(true), deadlineMs);
  return () => clearTimeout(timer);
}
