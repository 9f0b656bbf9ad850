export { forgetMoneyRequest, getMoneyRequest, moveMoney, useMoneyRequest } from './moveMoney';
export { judgeFailure, type Outcome } from './outcome';
export { getRefusalText } from './refusalText';
