import { isRecord } from '@/kit/data';
import { EventID, WEBSOCKET_RESPONSE_MESSAGE_TYPES as REPLY } from '@/vocabulary';
import { FantasyGrid, isEvent, WireItem, WireItems } from './schemas';
import { useFantasyStore } from './store';

/** Applies a fantasy reply, whichever question it answers. One that makes no sense throws, and changes nothing. */
export const handleFantasyMessage = (message: unknown) => isRecord(message) && applyReply(message);

// Every message of the socket comes by here, so the store and the schemas are touched (and thereby
// loaded) only inside the cases.
function applyReply(reply: Record<string, unknown>): boolean {
  switch (reply.type) {
    case REPLY.R_FANTASY_EVENTS: {
      const items = WireItems.parse(reply.items).flatMap(({ event, category }) =>
        isEvent(event) ? [{ event, category }] : [],
      );
      useFantasyStore.getState().setFantasyEvents(items);
      return true;
    }
    case REPLY.R_ADD_FANTASY: {
      const { event, category } = WireItem.parse(reply.item);
      if (isEvent(event)) useFantasyStore.getState().addFantasyEvent({ event, category });
      return true;
    }
    case REPLY.R_UPDATE_FANTASY_EVENT: {
      const { items, updateFantasyEvent } = useFantasyStore.getState();
      if (!isEvent(reply.item)) return false;
      if (!items.has(reply.item.id)) {
        // Not worth a report: it may have crossed the question for another category.
        console.error('Error in handleFantasyMessage', `No event ${reply.item.id}`);
        return false;
      }
      updateFantasyEvent(reply.item);
      return true;
    }
    case REPLY.R_REMOVE_FANTASY:
      useFantasyStore.getState().removeFantasyEvent(EventID.parse(reply.eventId));
      return true;
    case REPLY.R_FANTASY_GRID:
    case REPLY.R_UPDATE_FANTASY_GRID:
      if (reply.grid) useFantasyStore.getState().setFantasyGrid(FantasyGrid.parse(reply.grid));
      return true;
    default:
      return false;
  }
}
