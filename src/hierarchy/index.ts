// Names and icons
export { type SportHierarchyDetails, writeCompetition } from './names/details';
export { getSportHierarchyDetailsData } from './names/query';
export { SportHierarchyDetailsLoader } from './names/SportHierarchyDetailsLoader';
export {
  useCompetitionGroupTranslation,
  useCompetitionTranslation,
  useSportHierarchyDetails,
} from './names/useSportHierarchyDetails';

// The tree
export { useESportData } from './eSportGroup';
export { handleSportHierarchyMessages } from './feed/handleSportHierarchyMessages';
export { SportHierarchySubscriptionProvider } from './feed/SportHierarchySubscriptionProvider';
export {
  sportHierarchyActiveSportIdSelector,
  sportHierarchyAllPathsSelector,
  sportHierarchyCounterSelector,
  sportHierarchyFiltersSelector,
  sportHierarchyFirstPathSelector,
  sportHierarchyHasStarsSelector,
  sportHierarchyIconSelector,
  sportHierarchyIsFavouriteSelector,
  sportHierarchyIsPathsEmptySelector,
  sportHierarchyNameSelector,
  sportHierarchyNodeSelector,
  sportHierarchyPathsSelector,
  sportHierarchySumOfTheCountersSelector,
  sportHierarchyTabsSelector,
  sportHierarchyTabsStatesSelector,
  sportHierarchyToggledPathsSelector,
  sportHierarchyTypeSelector,
} from './selectors';
export {
  type SportHierarchyState,
  useSportHierarchyStore,
  useSportHierarchyStoreWithEq,
} from './store';
export { sportHierarchyGenerateEsportPath, sportHierarchyServerPath } from './tree/esports';
export { filterMergedPaths } from './tree/mergedTabs';
export {
  SPORT_HIERARCHY_SOURCE,
  type SportHierarchyNodeType,
  type SportHierarchySource,
} from './tree/node';
export { STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS, TOP_ODDS_PATH } from './tree/staticNodes';
