export {
  createFedList,
  fedListStatusSelector,
  startSettleDeadline,
  type FedList,
  type FedListStatus,
} from './createFedList';
