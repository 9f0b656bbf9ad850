export { LiveLayout } from './LiveLayout';
export { LiveListScreen } from './LiveListScreen';
