export { BetSlipBannerProvider } from './banner/BetSlipBannerProvider';
export { openBetSlip } from './sheet/openBetSlip';
