/*
 * Reads one level of the sport tree for a list screen and supplies its rows and its loading or
 * empty view. The screen builds its keys from useLevelPaths and renders LevelLoader for the
 * loading key; both go through useLevel, so the list and the loader judge the same state. The node
 * and the favourite mode come from the screen's params, which means that all of this has to run
 * inside PrematchParamsProvider.
 */
import {
  sportHierarchyHasStarsSelector,
  sportHierarchyIsPathsEmptySelector,
  sportHierarchyToggledPathsSelector,
  useSportHierarchyDetails,
  useSportHierarchyStore,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { FavouritesEmpty } from '@/ui/icons';
import { type EmptyView, PrematchLoader } from '../list/PrematchLoader';
import { usePrematchParams } from '../list/PrematchParamsProvider';
import { PrematchWrapper } from '../list/PrematchWrapper';
import { SportHierarchy } from './SportHierarchy';

// The level of the tree that a screen lists: the children of its `sportNodeId`.

const NONE: readonly string[] = [];

export const useLevelPaths = () => useLevel().paths;

/**
 * While loading, the paths are replaced by the shared NONE, which stays the same array from one
 * render to the next.
 */
function useLevel() {
  const { sportNodeId, favourite } = usePrematchParams();
  const { data: names } = useSportHierarchyDetails();
  const paths = useSportHierarchyStoreWithEq(
    sportHierarchyToggledPathsSelector(sportNodeId, 'prematch', favourite, names),
  );
  const status = useSportHierarchyStoreWithEq(
    sportHierarchyIsPathsEmptySelector(sportNodeId, 'prematch'),
  );
  // Taken from the real paths, before NONE replaces them. With two starred sports and no tree yet,
  // isEmpty is false and isLoading true; with no starred ones, isLoading is false at once and the
  // empty view can show.
  const isEmpty = paths.length === 0;
  // That there are no stars is known without the tree.
  const isLoading = status.isLoading && !(favourite && isEmpty);
  // The stars are saved, but their rows have no names before the tree has come.
  return { paths: isLoading ? NONE : paths, isLoading, isEmpty, names };
}

/**
 * Without a parentPath the row counts as a child of the screen's own node. Nodes kept elsewhere in
 * the tree have to name their parent.
 */
export function PrematchItem({ path, parentPath }: { path: string; parentPath?: string }) {
  const { sportNodeId, favourite } = usePrematchParams();
  return (
    <PrematchWrapper className="pt-1">
      <SportHierarchy path={path} parentPath={parentPath ?? sportNodeId} isFavourite={favourite} />
    </PrematchWrapper>
  );
}

const NO_FAVOURITES: EmptyView = {
  title: 'sb_live:noFavouriteTitle',
  description: 'sb_favourites:noFavouritesDescription',
  Icon: FavouritesEmpty,
  leadsToOffer: true,
};

/**
 * For stars that exist while none of them can be listed now, as opposed to having no stars at all.
 */
const RESTING_FAVOURITES: EmptyView = {
  title: 'sb_sports:noEvents',
  description: 'sb_favourites:restingFavouritesDescription',
  Icon: FavouritesEmpty,
  leadsToOffer: true,
};

/**
 * The caller's empty view is used outside the favourites only. There, hasStars chooses between the
 * two views above.
 */
export function LevelLoader({ empty }: { empty: EmptyView }) {
  const { sportNodeId, favourite } = usePrematchParams();
  const { isLoading, isEmpty, names } = useLevel();
  const hasStars = useSportHierarchyStore(
    sportHierarchyHasStarsSelector(sportNodeId, 'prematch', names),
  );
  const emptyFavourites = hasStars ? RESTING_FAVOURITES : NO_FAVOURITES;
  return (
    <PrematchLoader
      isLoading={isLoading}
      isEmptyData={isEmpty}
      empty={favourite ? emptyFavourites : empty}
    />
  );
}
