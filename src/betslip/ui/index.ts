export { BetSlipBannerProvider } from './banner/BetSlipBannerProvider';
export { closeBetSlip } from './sheet/modals';
export { openBetSlip } from './sheet/openBetSlip';
