export {
  FantasyClassicEventScreen,
  FantasyDerbyEventScreen,
  FantasyPlayersEventScreen,
} from './event/FantasyEventScreen';
export { handleFantasyMessage } from './feed/handleFantasyMessage';
export { FantasyPopularScreen } from './landing/FantasyPopularScreen';
export { FantasyDarkLayout, FantasyLayout } from './layouts';
export { FantasyClassics, FantasyDerby, FantasyPlayers } from './list/FantasyCategoryScreen';
