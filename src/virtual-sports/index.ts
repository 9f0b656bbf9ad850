export { VirtualSportsEventScreen } from './event/VirtualSportsEventScreen';
export { VirtualSportsListScreen } from './list/VirtualSportsListScreen';
export { VirtualSportsLayout } from './VirtualSportsLayout';
