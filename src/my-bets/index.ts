export { MyBetsScreen } from './screen/MyBetsScreen';
export { BetSlipPreview } from './shared-preview/BetSlipPreview';
