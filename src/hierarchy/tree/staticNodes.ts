import { NODE_ID } from '@/vocabulary';
import { OWN_NODE, type SportHierarchyNode } from './node';

export const TOP_ODDS_PATH = 'TOP_ODDS';

/** The top-odds branch, which no server sends. */
export const STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS: readonly SportHierarchyNode[] = [
  {
    ...OWN_NODE,
    id: 'TOP_ODDS',
    parentPath: NODE_ID.STATIC,
    path: TOP_ODDS_PATH,
    type: 'TOP_ODDS',
    icon: 'top-odds',
    name: 'sb_sports:topOdds',
  },
  {
    ...OWN_NODE,
    id: 'MARGIN_ZERO',
    parentPath: TOP_ODDS_PATH,
    path: `${TOP_ODDS_PATH}/MARGIN_ZERO`,
    type: 'MARGIN_ZERO',
    icon: 'margin-zero',
    name: 'sb_sports:marginZero',
  },
];

/** The children of these parents show under every time filter. */
export const sportHierarchyStaticKeysSet: ReadonlySet<string> = new Set(
  STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS.map(({ parentPath }) => parentPath),
);
