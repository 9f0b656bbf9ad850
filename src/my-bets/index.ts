export { resumeCashouts } from './cash-out/outcome/resumeCashouts';
export { forgetCashoutAcceptChanges } from './cash-out/useCashoutAcceptChanges';
export { MyBets } from './list/MyBets';
export { MyBetTabs } from './list/MyBetTabs';
export { clearMyBetItems } from './model/store';
export type { TabStatus } from './model/vocabulary';
export { MyBetsScreen } from './screen/MyBetsScreen';
export { useMyBetChatShareData } from './share/useMyBetChatShareData';
export { BetSlipPreview } from './shared-preview/BetSlipPreview';
