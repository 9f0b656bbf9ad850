export { BetSlipBannerProvider } from './banner/BetSlipBannerProvider';
