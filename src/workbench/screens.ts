/*
 * Pairs each workbench page with the path that opens it. The type of workbenchScreens is drawn
 * from this object, so its keys show there.
 */
import { EventsPage } from './events/EventsPage';
import { WidgetsPage } from './events/WidgetsPage';
import { KitPage } from './KitPage';
import { WebPage } from './WebPage';

export const screens = {
  workbench: { screen: KitPage, linking: 'workbench' },
  workbenchEvents: { screen: EventsPage, linking: 'workbench/events' },
  workbenchWidgets: { screen: WidgetsPage, linking: 'workbench/widgets' },
  workbenchWeb: { screen: WebPage, linking: 'workbench/web' },
};
