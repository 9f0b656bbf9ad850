export { DepositScreen } from './deposit/DepositScreen';
export { ExternalProviderScreen } from './deposit/provider-page/ExternalProviderScreen';
export { WithdrawScreen } from './withdrawal/WithdrawScreen';
