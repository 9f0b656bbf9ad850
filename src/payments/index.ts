export { DepositScreen } from './deposit/DepositScreen';
export { ExternalProviderScreen } from './deposit/provider-page/ExternalProviderScreen';
export { resumePayments } from './resumePayments';
export { WithdrawScreen } from './withdrawal/WithdrawScreen';
