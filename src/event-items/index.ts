// Rows and cards
export { BaseEvent } from './card/BaseEvent';
export { BaseEventAnimatedWrapper } from './card/BaseEventAnimatedWrapper';
export { BaseEventWrapper } from './card/BaseEventWrapper';
export { CompetitionFlag, SportIcon } from './card/pictures';
export { LiveEventHeaderItem } from './live-card/LiveEventHeaderItem';
export { LiveEventHeaderItemSkeleton } from './live-card/LiveEventHeaderItemAction';
export { EventHeadline } from './rows/EventHeadline';
export { EventItem } from './rows/EventItem';
export { LiveEventItem } from './rows/LiveEventItem';

// Lists
export { EventItemDataProvider } from './list/EventItemDataProvider';
export { EventItemList } from './list/EventItemList';
export { EventItemListItem } from './list/EventItemListItem';
export {
  EventBaseMarketsBar,
  EventBaseMarketsBarSkeleton,
} from './list/header/EventBaseMarketsBar';
export { HeaderContainer } from './list/header/HeaderContainer';
export { getActiveMarket, getActiveMarketName, getSelectionLabel } from './list/header/marketNames';
export { openMarketPicker } from './list/header/openMarketPicker';
export { NoEventsView, NoResultsViewWithIcon } from './list/NoResultsViewWithIcon';
export { filtersSelectedFilterSelector, useFiltersStore } from './time-filters/filtersStore';
export { FilterTabs } from './time-filters/FilterTabs';

// Pieces for the rows of other features
export { BetBuilderIcon } from './badges/BetBuilderIcon';
export { EventBaseMarketsNumber } from './badges/EventBaseMarketsNumber';
export { BadgesLine } from './badges/EventItemBadges';
export { EventBaseMarginIcon } from './badges/EventItemMarginZeroIcon';
export { EventBaseFavouriteStar } from './badges/FavouriteStar';
export { LiveBadge } from './badges/LiveEventItemBadge';
export { EventBaseCompetitors } from './competitors/EventBaseCompetitors';
export { EventBaseName } from './competitors/EventBaseName';
export {
  EventBaseBetNow,
  EventItemBetNowOrSelections,
  ODDS_HEIGHT,
} from './odds/EventItemBetNowOrSelections';
export { marketNameOf, selectionNameOf } from './odds/names';
export { OddsButtonWrapper } from './odds/OddsButtonWrapper';
export { Selection } from './odds/Selection';
export { EventBaseAction } from './rows/EventActionWrapper';
export { LiveLineLayout } from './rows/LiveLineLayout';
export { rowText } from './rowText';
export { ScoreBlock } from './score/ScoreBlock';
export { scoreOf } from './score/scoreColumns';
export { scoreRoomOf } from './score/scoreRoom';

// The data of a row
export {
  EventDataProvider,
  liveBadgeText,
  PopularEventDataProvider,
  useEventDataStore,
  useEventDataStoreWithEq,
  eventDataAdvancedPlayerPropsSelector,
  eventDataCompetitorAwaySelector,
  eventDataCompetitorHomeSelector,
  eventDataCompetitorsHomeAwayIdsSelector,
  eventDataExpectedResultingTimeWithMNSelector,
  eventDataExtraInfoAwaySelector,
  eventDataExtraInfoHomeSelector,
  eventDataPlayersResolvedSelector,
  unifiedEventDataIsBetNowSelector,
  unifiedEventDataIsFantasySelector,
  unifiedEventDataLiveFavouriteDataSelector,
  unifiedEventDataSportIdSelector,
  unifiedEventDataStartTimeSelector,
} from './row-data';
