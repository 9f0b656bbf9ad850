import { IdMap } from '@/kit/id-map';
import { createStore, createWithEqFunction } from '@/kit/state';
import type { EventID } from '@/vocabulary';
import type { EventItem, EventRecord } from '../records/eventItem';
import type { Fixture } from '../records/fixture';

export type EventData = Omit<EventRecord, 'markets' | 'outrightMarkets' | 'mn' | 'mnl' | 'mnp'>;

export interface EventsDataState {
  eventsData: IdMap<EventData>;
  pushEventData: (event: EventRecord) => void;
  /** Only for events that are not known yet: a list says less about an event than its details. */
  setEventsData: (items: readonly EventItem[]) => void;
  /** Does nothing for an event that is not known. */
  updateFixture: (id: EventID, fixture: Fixture) => void;
  removeEventsData: (ids: readonly EventID[]) => void;
  clearEventsData: () => void;
}

/** Events without their markets, for headers and tabs. No delta touches it, so prices render nothing. */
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
    updateFixture: (id, fixture) =>
      publish(get().eventsData.update(id, (event) => ({ ...event, fixture }))),
    removeEventsData: (ids) => publish(get().eventsData.deleteAll(ids)),
    clearEventsData: () => publish(IdMap.empty()),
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
