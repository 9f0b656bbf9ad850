export { CardGamesScreen } from './CardGamesScreen';
export { GridoraScreen } from './GridoraScreen';
