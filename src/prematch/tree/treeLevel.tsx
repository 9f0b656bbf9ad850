import {
  sportHierarchyIsPathsEmptySelector,
  sportHierarchyToggledPathsSelector,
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

/** The stars are saved, but their rows have no names before the tree has come. */
export function useLevelPaths() {
  const { sportNodeId, favourite } = usePrematchParams();
  const paths = useSportHierarchyStoreWithEq(
    sportHierarchyToggledPathsSelector(sportNodeId, 'prematch', favourite),
  );
  return useLevelStatus().isLoading ? NONE : paths;
}

function useLevelStatus() {
  const { sportNodeId, favourite } = usePrematchParams();
  const { isLoading, isEmpty } = useSportHierarchyStoreWithEq(
    sportHierarchyIsPathsEmptySelector(sportNodeId, 'prematch', favourite),
  );
  // That there are no stars is known without the tree.
  return { isLoading: isLoading && !(favourite && isEmpty), isEmpty };
}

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

const RESTING_FAVOURITES: EmptyView = {
  title: 'sb_sports:noEvents',
  description: 'sb_favourites:restingFavouritesDescription',
  Icon: FavouritesEmpty,
  leadsToOffer: true,
};

export function LevelLoader({ empty }: { empty: EmptyView }) {
  const { sportNodeId, favourite } = usePrematchParams();
  const { isLoading, isEmpty } = useLevelStatus();
  const hasStars = useSportHierarchyStore((trees) => trees.prematch.favourites.has(sportNodeId));
  const emptyFavourites = hasStars ? RESTING_FAVOURITES : NO_FAVOURITES;
  return (
    <PrematchLoader
      isLoading={isLoading}
      isEmptyData={isEmpty}
      empty={favourite ? emptyFavourites : empty}
    />
  );
}
