export {
  createFedList,
  fedListStatusSelector,
  startSettleDeadline,
  type FedList,
} from './createFedList';
