export { AdvancedPlayerPropsScreen } from './advanced-player-props/AdvancedPlayerPropsScreen';
export { BetSlipPreviewLayout } from './BetSlipPreviewLayout';
export { HomeScreen } from './HomeScreen';
export { handleCOTDMessage } from './combo-of-the-day/feed';
export { handlePlayerPropsMessage } from './player-props/feed';
export { prefetchCarousel } from './carousel/query';
export { MarginZeroScreen } from './top-odds/MarginZeroScreen';
