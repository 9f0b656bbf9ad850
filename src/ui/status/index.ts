export { LoadingFailed } from './LoadingFailed';
export { NoResultsView } from './NoResultsView';
export { Status } from './Status';
export { StatusPlaceholder } from './StatusPlaceholder';
export { StatusView } from './StatusView';
export { useOfferAction } from './useOfferAction';
