export { EventScreen } from './event-screen/EventScreen';
export { LiveEventScreen } from './event-screen/LiveEventScreen';
export { FavouritesLeftPanel } from './favourites/FavouritesLeftPanel';
export { LiveLayout } from './LiveLayout';
export { LiveListScreen } from './LiveListScreen';
