export {
  ACTIVE_BOOSTER_TYPE,
  BetSlipBonusType,
  MULTIWIN_TICKETS_COUNT_MAX,
  MULTIWIN_TICKETS_COUNT_MIN,
  WalletType,
} from './vocabulary';

// The slip
export { useBetSlipStore, useBetSlipStoreWithEq } from './slip/store';
export { type BetSlipState, type Combinations, initialBetSlipState } from './slip/state';
export type { BetToRestore } from './slip/restoreBet';
export { betSlipTabsSelector } from './slip/betSlipTabsSelector';
export { BET_TYPES } from './slip/betTypes';
export {
  automaticBetType,
  betSlipHasCouponSelector,
  betSlipIsMultiwinTabSelectedSelector,
  betSlipIsSystemSelector,
  betSlipIsTotalOddsEnabledSelector,
  betSlipTabSelector,
} from './slip/tabs';
export { betSlipAcceptedOddsSelector, betSlipIsAllOddsAcceptedSelector } from './slip/settings';
export { BetSlipWebSocketProvider } from './socket/BetSlipWebSocketProvider';

// Selections
export { useSelection } from './selections/useSelection';
export type { BetSlipSelection, PricedSelection } from './selections/schemas';
export {
  betSlipBuilderEventIdsSelector,
  betSlipCounterSelector,
  betSlipEventIdsSelector,
  betSlipFirstSelectionByEventIdSelector,
  betSlipIsBuilderSelector,
  betSlipIsEmptySelector,
  betSlipIsEventActiveSelector,
  betSlipRefIdsSelector,
  betSlipRefIdsWithoutBuilderSelector,
  betSlipSelectionSelector,
  slotsOf,
} from './selections/selectors';
export {
  betSlipIsBuilderLockedSelector,
  betSlipIsSelectionLockedSelector,
} from './selections/locks';
export {
  betSlipHasAnyLinkedSelectionsSelector,
  betSlipIsEnhancedMarginZeroSelector,
  betSlipIsMarginZeroSwappedSelector,
  betSlipLinkedSelectionByEventIdSelector,
} from './selections/marginZero';
export { betSlipCategoryConflictSelector } from './selections/fantasyConflict';

// Systems
export {
  betSlipCombinationsListSelector,
  betSlipIsSystemActiveSelector,
  betSlipSelectedCombinationsListSelector,
  betSlipSelectedCombinationsSelector,
  betSlipTotalCombinationsSelector,
} from './system/selectors';

// Stake and wallet
export {
  betSlipIsStakeFocusedSelector,
  betSlipRawStakeSelector,
  betSlipStakeSelector,
} from './stake/stake';
export {
  betSlipIsMultiwinRecalculateAvailableSelector,
  betSlipMultiwinTicketsCountErrorSelector,
  betSlipMultiwinTicketsCountSelector,
} from './stake/multiwin';
export { useIsMultiwinEnabled } from './stake/useIsMultiwinEnabled';
export { betSlipIsMoneyOnlySelector, effectiveWallet } from './wallet/selectors';
export {
  BACK_TO_MONEY,
  CHOOSE_BONUS,
  isBonusDue,
  isWalletSpent,
  pressBonus,
  pressFreebet,
  type WalletChange,
} from './wallet/choice';
export {
  useAwaitedFunds,
  useBetSlipLowBalance,
  useWorthOfSmallFreebet,
} from './wallet/useBetSlipLowBalance';
export {
  ACTIVE_FREEBETS_KEY,
  betSlipGetFreebet,
  useActiveFreebets,
  useFreebetRetry,
} from './wallet/activeFreebet';

// Totals and bonuses
export { BASE_TAX_PERCENT } from './totals/winTax';
export {
  betSlipBannerValueSelector,
  betSlipBoosterFooterSelector,
  betSlipFooterTotalOddsSelector,
  betSlipFooterTotalStakeSelector,
  betSlipTotalSelector,
  betSlipWinOfStakeSelector,
} from './totals/selectors';
export type { BetSlipBooster } from './bonuses/schemas';
export {
  betSlipBonusForTypeSelector,
  betSlipBonusRowsSelector,
  betSlipGrantedBonusKeysSelector,
  betSlipTaxFreeGrantedMaxSelector,
} from './bonuses/selectors';

// Messages
export { ErrorsCode, ErrorsCodeApi, InfoCodes, WALLET_MODE_MESSAGE_CODES } from './messages/codes';
export type { BetSlipError } from './messages/schemas';
export {
  betSlipErrorsSelector,
  betSlipGoneSelector,
  betSlipIsErrorSelector,
  betSlipMessagesSelector,
} from './messages/selectors';

// Placing
export {
  betSlipIsPlaceBetLockedSelector,
  betSlipPlaceBetResetSelector,
  betSlipPlaceLockSelector,
} from './placing/placeLock';
export { betSlipIsOutdatedSelector } from './calculation/freshness';
export { type PlaceButtonMode, placeButtonOf } from './placing/placeButton';
export type { Typed } from './placing/typed';
export { useSentBetsStore } from './placing/sentBets';
export { resumeBet } from './placing/placement';
export { keepUnreadDuring, markWalletRead, useUnreadTerms } from './placing/unreadTerms';
export { BetSlipPlaceProvider, useBetSlipPlace } from './placing/BetSlipPlaceProvider';
export {
  useBetSlipPlaceSuccessContent,
  useBetSlipPlaceSuccessWin,
  useBetSlipSuccessMyBetsPress,
} from './placing/success/hooks';
export { useBetSlipSharePlacedBet } from './share/useBetSlipSharePlacedBet';

// Bet builders
export { useBetBuilderStore } from './bet-builder/store';
export type { BetSlipAvailableMarket } from './bet-builder/schemas';
export {
  betBuilderIsAvailableSelectionsEmptySelector,
  betBuilderMarketsSelector,
  hasBetBuilderAnswerSelector,
  isBetBuilderActiveSelector,
  isBetBuilderSelectionLockedSelector,
} from './bet-builder/selectors';
export { doesEventMarketMatchSpecifiers } from './bet-builder/matching';
export { useSetBetSlipParams } from './bet-builder/shownEvent';
export { useHasBetBuilder } from './bet-builder/useHasBetBuilder';
export {
  useBetBuilderOfTheDayStore,
  useBetBuilderOfTheDayStoreWithEq,
} from './builder-of-the-day/store';
export type { BetBuilderOfTheDayItem } from './builder-of-the-day/schemas';

// The operator's settings
export { useBetSlipConfig, useBonusPriceThresholds } from './config/useBetSlipConfig';
