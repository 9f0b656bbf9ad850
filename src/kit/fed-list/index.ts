export {
  createFedList,
  fedListStatusSelector,
  SECTION_SETTLE_DEADLINE_MS,
  startSettleDeadline,
  type FedList,
} from './createFedList';
