/*
 * Shows one sport as a flat list of string keys: fixed rows first, then the paths of the level,
 * with one render function that turns each key into its row. The screen settles which sport the
 * parameters stand for and subscribes to the matching part of the hierarchy; the list inside reads
 * both through context and stores.
 */
import { SportHierarchySubscriptionProvider, useESportData } from '@/hierarchy';
import { NoLive } from '@/ui/icons';
import { NODE_ID } from '@/vocabulary';
import { listKeys, LOADING_KEY } from '../list/listKeys';
import { PrematchBreadcrumb } from '../list/PrematchBreadcrumb';
import { PrematchFilters } from '../list/PrematchFilters';
import { PrematchListProvider } from '../list/PrematchListProvider';
import {
  PrematchParamsProvider,
  type PrematchScreenProps,
  usePrematchParams,
} from '../list/PrematchParamsProvider';
import { PrematchTitle } from '../list/PrematchTitle';
import { PrematchWrapper } from '../list/PrematchWrapper';
import { SportTabEffect } from '../list/SportTabEffect';
import { LevelLoader, PrematchItem, useLevelPaths } from '../tree/treeLevel';

const NO_CATEGORIES = {
  title: 'sb_sports:noEvents',
  description: 'sb_sports:noEventsDescription',
  Icon: NoLive,
  leadsToOffer: true,
};

/** The categories of one sport, each of which unfolds into its competitions. */
export function PrematchCategoriesScreen({ route: { params }, mode }: PrematchScreenProps) {
  const { sportNodeId = '' } = params ?? {};
  // An e-sport has no categories of its own: it is itself a category of the group of e-sports,
  // which comes with all sports.
  const isGrouped = useESportData()?.paths.includes(sportNodeId) || sportNodeId === NODE_ID.E_SPORT;

  // `sportNodeId` stands after the spread to replace the route's own. A single e-sport thus gives
  // E_SPORT to the provider and ALL_SPORTS to the subscription, while an ordinary sport gives its
  // own id to both.
  return (
    <PrematchParamsProvider
      {...params}
      mode={mode}
      sportNodeId={isGrouped ? NODE_ID.E_SPORT : sportNodeId}
    >
      <SportHierarchySubscriptionProvider path={isGrouped ? NODE_ID.ALL_SPORTS : sportNodeId} />
      <SportTabEffect />
      <PrematchCategories />
    </PrematchParamsProvider>
  );
}

function PrematchCategories() {
  const { favourite } = usePrematchParams();
  return (
    <PrematchListProvider
      testID="prematch-categories"
      data={listKeys({ FILTERS: !favourite, TITLE: true }, useLevelPaths())}
      Row={PrematchCategoriesRender}
      header={<PrematchBreadcrumb />}
      withoutSticky={favourite}
    />
  );
}

/**
 * The fixed keys have to be matched first, because any other string is taken for a path. A new
 * fixed row needs a case here as well as its key in `listKeys`, or it would be drawn as a
 * `PrematchItem`.
 */
function PrematchCategoriesRender({ item }: { item: string }) {
  switch (item) {
    case 'FILTERS':
      return (
        <PrematchWrapper className="bg-background py-2">
          <PrematchFilters />
        </PrematchWrapper>
      );
    case 'TITLE':
      return <PrematchTitle title="sb_base:competition" />;
    case LOADING_KEY:
      return <LevelLoader empty={NO_CATEGORIES} />;
    default:
      return <PrematchItem path={item} />;
  }
}
