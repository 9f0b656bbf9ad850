export { SwipeAway } from './SwipeAway';
