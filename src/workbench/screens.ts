import { EventsPage } from './events/EventsPage';
import { KitPage } from './KitPage';

export const screens = {
  workbench: { screen: KitPage, linking: 'workbench' },
  workbenchEvents: { screen: EventsPage, linking: 'workbench/events' },
};
