export { useEventsDataStore, type EventsDataState } from './eventsDataStore';
