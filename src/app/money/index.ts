export {
  forgetMoneyRequest,
  getMoneyRequest,
  moveMoney,
  resumeMoneyRequests,
  useIsMoneyMoving,
  useMoneyRequest,
} from './moveMoney';
export { takeBackAllMoneyTrouble, tellMoneyTrouble } from './moneyMessages';
export { isRefusal, judgeFailure, type Outcome } from './outcome';
export { getRefusalText } from './refusalText';
export type { MoneyRequest } from './store';
