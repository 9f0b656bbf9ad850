export { LiveEventScreen } from './event-screen/LiveEventScreen';
export { LiveLayout } from './LiveLayout';
export { LiveListScreen } from './LiveListScreen';
