// An entrance of its own: the app's start takes the handler, and none of the screens.
export { handleVirtualActiveSeasonMessages } from './handleVirtualActiveSeasonMessages';
