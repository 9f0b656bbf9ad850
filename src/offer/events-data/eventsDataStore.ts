import { IdMap } from '@/kit/id-map';
import { createStore, createWithEqFunction } from '@/kit/state';
import type { EventID } from '@/vocabulary';
import type { EventItem, EventRecord } from '../records/eventItem';

export type EventData = Omit<EventRecord, 'markets' | 'outrightMarkets' | 'mn' | 'mnl' | 'mnp'>;

export interface EventsDataState {
  eventsData: IdMap<EventData>;
  pushEventData: (event: EventRecord) => void;
  /** Only for events that are not known yet: a list says less about an event than its details. */
  setEventsData: (items: readonly EventItem[]) => void;
  removeEventsData: (ids: readonly EventID[]) => void;
}

/** Events without their markets, for headers and tabs. No delta touches it, so prices redraw nothing. */
export const useEventsDataStore = createStore<EventsDataState>((set, get) => {
  const publish = (eventsData: IdMap<EventData>) => {
    if (eventsData !== get().eventsData) set({ eventsData });
  };

  return {
    eventsData: IdMap.empty(),
    pushEventData: (event) =>
      publish(get().eventsData.set(event.id, getEventDataWithoutMarkets(event))),
    setEventsData: (items) =>
      publish(
        items.reduce(
          (map, { id, event }) =>
            map.has(id) ? map : map.set(id, getEventDataWithoutMarkets(event)),
          get().eventsData,
        ),
      ),
    removeEventsData: (ids) => publish(get().eventsData.deleteAll(ids)),
  };
});

/** @public */
export const useEventsDataStoreWithEq = createWithEqFunction(useEventsDataStore);

function getEventDataWithoutMarkets(event: EventRecord): EventData {
  const {
    markets: _markets,
    outrightMarkets: _outrights,
    mn: _mn,
    mnl: _mnl,
    mnp: _mnp,
    ...data
  } = event;
  return data;
}
