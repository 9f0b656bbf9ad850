export { Event } from './Event';
export { EventProvider, useEvent, type EventContextValue } from './EventProvider';
export { applyEventDelta } from './applyEventDelta';
export { filterByFilterTime } from './filterByFilterTime';
export { isEventClosed } from './isEventClosed';
