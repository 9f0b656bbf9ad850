/*
 * Shows the first level of the sport tree, the starred part of it, or the events found by a
 * search, all through one list. The route's params go into a context, from which PrematchSports
 * decides what is on screen and turns it into an array of string keys; PrematchSportsRender later
 * turns each key back into a row. Both ask useIsSearching for the mode, so a key that is not a
 * fixed row is read the same way on both sides: as an event id during a search, as a tree path
 * otherwise.
 */
import { FEATURES, isAllFeaturesActiveSelector, useFeaturesStore } from '@/app/flags';
import { DASHBOARD_ROUTES } from '@/app/routes';
import {
  SportHierarchySubscriptionProvider,
  STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS,
  TOP_ODDS_PATH,
  useSportHierarchyStore,
} from '@/hierarchy';
import { useFocusEffect } from '@/kit/focus';
import { useNavigationBottomSports } from '@/layouts';
import {
  useFreshResults,
  useSearchResultsStore,
  useSearchResultsStoreWithEq,
} from '@/offer/search';
import { UnseenScreenTitle } from '@/ui/header';
import { NoLive } from '@/ui/icons';
import { FILTER_TIME_IDS, NODE_ID } from '@/vocabulary';
import { FeaturedSportsMenu } from '../featured-menu/FeaturedSportsMenu';
import { listKeys, LOADING_KEY } from '../list/listKeys';
import { PrematchFilters, usePrematchFilter } from '../list/PrematchFilters';
import { EVENT_ROWS, PrematchListProvider } from '../list/PrematchListProvider';
import {
  PrematchParamsProvider,
  type PrematchScreenProps,
  usePrematchParams,
} from '../list/PrematchParamsProvider';
import { PrematchTitle } from '../list/PrematchTitle';
import { PrematchWrapper } from '../list/PrematchWrapper';
import {
  PrematchSportsItemSearch,
  PrematchSportsLoadingResults,
  RESULT_HEIGHT,
} from '../search/results';
import { searchResultsIdsSelector, searchResultsIsIdleSelector } from '../search/selectors';
import { LevelLoader, PrematchItem, useLevelPaths } from '../tree/treeLevel';
import { PrematchSportsBar, PrematchSportsFavourites } from './PrematchSportsBar';

const NO_SPORTS = {
  title: 'sb_sports:noSportsAvailable',
  description: 'sb_sports:noSportsAvailableDescription',
  Icon: NoLive,
};

const NO_FILTERED_SPORTS = {
  ...NO_SPORTS,
  description: 'sb_sports:noFilteredEventsAvailableDescription',
};

/** The first screen of the sports tab: all sports, the starred ones, or the results of a search. */
export function PrematchSportsScreen({ route: { params }, mode }: PrematchScreenProps) {
  // Runs when the screen gains focus, not just on mount, so coming back from a sport's screen
  // clears that sport again. Reading through getState avoids subscribing this component to the
  // navigation store.
  useFocusEffect(() => useNavigationBottomSports.getState().setActiveSport(null), []);

  return (
    <PrematchParamsProvider
      {...params}
      mode={mode}
      sportNodeId={params?.sportNodeId ?? NODE_ID.ALL_SPORTS}
    >
      <SportHierarchySubscriptionProvider />
      {!params?.favourite && <UnseenScreenTitle titleKey={DASHBOARD_ROUTES.SPORTS.name} />}
      <PrematchSports />
    </PrematchParamsProvider>
  );
}

function PrematchSports() {
  const { favourite } = usePrematchParams();
  const isSearching = useIsSearching();
  const foundIds = useSearchResultsStoreWithEq(searchResultsIdsSelector);
  const paths = useLevelPaths();
  const hasTopOdds = useTopOdds();
  useFreshResults(isSearching);

  // With favourites open, TITLE is the one fixed row left. During a search SEARCH and TITLE stay,
  // while the menu, the filters and the top odds make way for the results.
  const isBrowsing = !favourite && !isSearching;
  const fixedRows = {
    SEARCH: !favourite,
    FEATURED_SPORTS_MENU: isBrowsing,
    FILTERS: isBrowsing,
    TITLE: true,
    TOP_ODDS: isBrowsing && hasTopOdds,
  };

  // When no search is on, the spread of false adds no props. EVENT_ROWS comes after
  // estimatedItemHeight, so a prop of the same name in it would win.
  return (
    <PrematchListProvider
      testID="prematch-sports"
      estimatedItemHeight={RESULT_HEIGHT}
      {...(isSearching && EVENT_ROWS)}
      data={listKeys(fixedRows, isSearching ? foundIds : paths)}
      Row={PrematchSportsRender}
      header={favourite && <PrematchSportsFavourites />}
      withoutSticky={favourite}
    />
  );
}

/**
 * A row gets nothing but its key, so whatever else it needs must come from hooks. A new fixed row
 * needs its name both in fixedRows and here; without a case it would fall to the default and be
 * taken for an id or a path.
 */
function PrematchSportsRender({ item }: { item: string }) {
  const isSearching = useIsSearching();

  switch (item) {
    case 'SEARCH':
      return <PrematchSportsBar />;
    case 'FEATURED_SPORTS_MENU':
      return (
        <PrematchWrapper>
          <FeaturedSportsMenu />
        </PrematchWrapper>
      );
    case 'FILTERS':
      return (
        <PrematchWrapper className="pt-4">
          <PrematchFilters />
        </PrematchWrapper>
      );
    case 'TITLE':
      return (
        <PrematchTitle title={isSearching ? 'sb_sports:searchResults' : 'sb_sports:allSports'} />
      );
    // This node hangs under the STATIC parent and not under the screen's sportNodeId, which
    // PrematchItem would otherwise use to look it up.
    case 'TOP_ODDS':
      return <PrematchItem parentPath={NODE_ID.STATIC} path={TOP_ODDS_PATH} />;
    case LOADING_KEY:
      return isSearching ? <PrematchSportsLoadingResults /> : <SportsLoader />;
    default:
      return isSearching ? (
        <PrematchSportsItemSearch eventId={item} />
      ) : (
        <PrematchItem path={item} />
      );
  }
}

/** A link can open the favourites while a search is under way. */
function useIsSearching() {
  const { favourite, searchable } = usePrematchParams();
  return !useSearchResultsStore(searchResultsIsIdleSelector) && searchable && !favourite;
}

/** Whether the top odds are on offer. If so, their nodes are put into the tree. */
function useTopOdds() {
  const hasTopOdds = useFeaturesStore(
    isAllFeaturesActiveSelector([FEATURES.TOPODDS_ENABLED, FEATURES.TOPODDS_MARGINZERO]),
  );

  // The flag, not the store, decides whether the row is listed, so the row may be there before its
  // nodes are. That does no harm, as SportHierarchy draws no content for a node whose type is
  // still undefined.
  useFocusEffect(() => {
    const { addItems } = useSportHierarchyStore.getState();
    if (hasTopOdds) addItems(STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS, 'prematch');
  }, [hasTopOdds]);
  return hasTopOdds;
}

/**
 * The text depends on the time filter: with anything but ALL chosen, the filter may be what hides
 * the sports. For favourites LevelLoader uses its own texts instead of this one.
 */
function SportsLoader() {
  const isFiltered = usePrematchFilter() !== FILTER_TIME_IDS.ALL;
  return <LevelLoader empty={isFiltered ? NO_FILTERED_SPORTS : NO_SPORTS} />;
}
