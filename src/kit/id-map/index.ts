export { IdMap } from './IdMap';
