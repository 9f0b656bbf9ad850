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

export function useLevelPaths() {
  const { sportNodeId, favourite } = usePrematchParams();
  return useSportHierarchyStore(
    sportHierarchyToggledPathsSelector(sportNodeId, 'prematch', favourite),
  );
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
};

export function LevelLoader({ empty }: { empty: EmptyView }) {
  const { sportNodeId, favourite } = usePrematchParams();
  const { isLoading, isEmpty } = useSportHierarchyStoreWithEq(
    sportHierarchyIsPathsEmptySelector(sportNodeId, 'prematch', favourite),
  );
  return (
    <PrematchLoader
      isLoading={isLoading}
      isEmptyData={isEmpty}
      empty={favourite ? NO_FAVOURITES : empty}
    />
  );
}
