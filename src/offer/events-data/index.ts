export {
  useEventsDataStore,
  useEventsDataStoreWithEq,
  type EventData,
  type EventsDataState,
} from './eventsDataStore';
