export { NoResultsView } from './NoResultsView';
export { Status, STATUS_PICTURES, type StatusProps } from './Status';
export { StatusPlaceholder } from './StatusPlaceholder';
