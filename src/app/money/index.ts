export {
  endMoneyRequest,
  forgetMoneyRequest,
  getMoneyRequest,
  moveMoney,
  onMoneyMoved,
  READING_MS,
  resumeMoneyRequests,
  tellInView,
  useIsMoneyMoving,
  useMoneyRequest,
  watchMoneyRequest,
} from './moveMoney';
export {
  takeBackMoneyMessage,
  takeBackRefusals,
  tellMoneySuccess,
  tellMoneyTrouble,
} from './moneyMessages';
export type { Outcome } from './outcome';
export { getRefusalText } from './refusalText';
export { isNews, type MoneyRequest } from './store';
