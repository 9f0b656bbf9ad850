export { BetSlipPreviewLayout } from './BetSlipPreviewLayout';
export { HomeScreen } from './HomeScreen';
