// Rows and cards
export { BaseEvent } from './card/BaseEvent';
export { BaseEventAnimatedWrapper } from './card/BaseEventAnimatedWrapper';
export { BaseEventWrapper } from './card/BaseEventWrapper';
export { CompetitionFlag, SportIcon } from './card/pictures';
export { LiveEventHeaderItem } from './live-card/LiveEventHeaderItem';
export { EventItem } from './rows/EventItem';
export { LiveEventItem } from './rows/LiveEventItem';

// Lists
export { EventItemDataProvider } from './list/EventItemDataProvider';
export { EventItemList } from './list/EventItemList';
export { EventItemListItem } from './list/EventItemListItem';
export { HeaderContainer } from './list/header/HeaderContainer';
export { NoEventsView, NoResultsViewWithIcon } from './list/NoResultsViewWithIcon';
export {
  filtersSelectedFilterSelector,
  filtersSelectedIsAllSelector,
  filtersTabsSelector,
  useFiltersStore,
  useFiltersStoreWithEq,
} from './time-filters/filtersStore';
export { FilterTabs } from './time-filters/FilterTabs';

// Pieces for the rows of other features
export { BetBuilderIcon } from './badges/BetBuilderIcon';
export { EventBaseMarketsNumber } from './badges/EventBaseMarketsNumber';
export { LiveBadge, LiveEventItemBadge } from './badges/LiveEventItemBadge';
export { EventBaseCompetitors } from './competitors/EventBaseCompetitors';
export { EventItemBetNowOrSelections } from './odds/EventItemBetNowOrSelections';
export { OddsButtonWrapper } from './odds/OddsButtonWrapper';
export { Selection } from './odds/Selection';
export { ONE_LINE, rowText } from './rowText';
export { EventBaseScore } from './score/EventBaseScore';

// The data of a row
export {
  EventDataProvider,
  liveBadgeText,
  PopularEventDataProvider,
  useEventDataStore,
  useEventDataStoreWithEq,
  useEventRouter,
  eventDataAdvancedPlayerPropsSelector,
  eventDataCompetitorAwaySelector,
  eventDataCompetitorHomeSelector,
  eventDataCompetitorsHomeAwayIdsSelector,
  eventDataExpectedResultingTimeWithMNSelector,
  eventDataExtraInfoAwaySelector,
  eventDataExtraInfoHomeSelector,
  eventDataPlayersResolvedSelector,
  unifiedEventDataEventItemRoutingSelector,
  unifiedEventDataIsDisabledSelector,
  unifiedEventDataIsFantasySelector,
  unifiedEventDataLiveFavouriteDataSelector,
  unifiedEventDataSportIdSelector,
  unifiedEventDataStartTimeSelector,
} from './row-data';
