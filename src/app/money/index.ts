export {
  forgetMoneyRequest,
  getMoneyRequest,
  getUnknownMoneyRequests,
  moveMoney,
  useIsMoneyMoving,
  useMoneyRequest,
} from './moveMoney';
export { isRefusal, judgeFailure, type Outcome } from './outcome';
export { getRefusalText } from './refusalText';
export type { MoneyRequest } from './store';
