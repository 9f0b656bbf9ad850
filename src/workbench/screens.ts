import { EmptyPage } from './EmptyPage';
import { EventsPage } from './events/EventsPage';
import { KitPage } from './KitPage';
import { SlipPage } from './SlipPage';

export const screens = {
  workbench: { screen: KitPage, linking: 'workbench' },
  workbenchSlip: { screen: SlipPage, linking: 'workbench/slip' },
  workbenchEvents: { screen: EventsPage, linking: 'workbench/events' },
  workbenchEmpty: { screen: EmptyPage, linking: 'workbench/empty' },
};
