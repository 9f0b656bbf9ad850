import { decodeSportHierarchyPath, NODE_ID, prepareSportHierarchyPath } from '@/vocabulary';
import type { SportHierarchyDetails } from './names/details';
import { sportHierarchyServerPath } from './tree/esports';
import type { SportHierarchyNode, SportHierarchySource as Source } from './tree/node';
import type { Tree } from './tree/tree';

// A selector that builds a list or a record is read through `useSportHierarchyStoreWithEq`.

type Trees = Record<Source, Tree>;

const NONE: readonly string[] = [];

/** A selector of one parent's children: `(parentPath, source, ...extra)(state)`. */
function generateNodeSelector<T, Extra extends unknown[]>(
  select: (tree: Tree, parentPath: string, ...extra: Extra) => T,
) {
  return (parentPath: string, source: Source, ...extra: Extra) =>
    (state: Trees) =>
      select(state[source], parentPath, ...extra);
}

/** A selector of one node, which may be missing: `(parentPath, source, path)(state)`. */
function generateItemSelector<T>(
  select: (node: SportHierarchyNode | undefined, source: Source) => T,
) {
  return (parentPath: string, source: Source, path: string) => (state: Trees) =>
    select(nodeAt(state[source], parentPath, path), source);
}

export const sportHierarchyFiltersSelector = (source: Source) => (state: Trees) =>
  state[source].filter;

/** In the order of arrival, whatever the time filter. */
export const sportHierarchyAllPathsSelector = generateNodeSelector((tree, parentPath) =>
  childrenOf(tree, parentPath).map(({ path }) => path),
);

export const sportHierarchyPathsSelector = generateNodeSelector(shownPaths);

/** The starred children need the names: see `hasKnownStar`. */
export const sportHierarchyToggledPathsSelector = generateNodeSelector(toggledPaths);

export const sportHierarchyFirstPathSelector = generateNodeSelector(
  (tree, parentPath) => shownPaths(tree, parentPath)[0] ?? null,
);

/**
 * Where an address that names no competition leads: to the first one of the preferred sport, else of
 * the first. The category stays out of such an address.
 * @public
 */
export const sportHierarchyDefaultPathSelector = generateNodeSelector(
  (tree, parentPath, preferredPath?: string) => {
    const paths = shownPaths(tree, parentPath);
    const sport = paths.find((path) => path === preferredPath) ?? paths[0] ?? null;
    const first = sport && shownPaths(tree, sport)[0];
    if (!first) return sport;
    const { sportNodeId, competitionNodeId } = decodeSportHierarchyPath(first);
    return competitionNodeId ? prepareSportHierarchyPath(sportNodeId, competitionNodeId) : first;
  },
);

export const sportHierarchyTabsSelector = generateNodeSelector((tree, parentPath) =>
  shownPaths(tree, parentPath)
    .flatMap((path) => nodeAt(tree, parentPath, path) ?? [])
    .map(({ path, sportId, icon, name }) => ({ path, sportId, icon, name })),
);

/** No answer about the children has come yet; and whether the list is empty, also by its filter. */
export const sportHierarchyIsPathsEmptySelector = generateNodeSelector((tree, parentPath) => ({
  isLoading: !isAnswered(tree, parentPath),
  isEmpty: shownPaths(tree, parentPath).length === 0,
}));

export const sportHierarchyHasStarsSelector = generateNodeSelector(
  (tree, parentPath, names?: SportHierarchyDetails) =>
    tree.favourites.has(parentPath) && hasKnownStar(tree, '', parentPath, names),
);

export const sportHierarchyIsFavouriteSelector = generateNodeSelector(
  (tree, parentPath, path: string) => toggledPaths(tree, parentPath, true).includes(path),
);

export const sportHierarchyNodeSelector = generateItemSelector((node) => node);

export const sportHierarchyNameSelector = generateItemSelector((node) => node?.name);

export const sportHierarchyTypeSelector = generateItemSelector((node) => node?.type);

export const sportHierarchyIconSelector = generateItemSelector((node) => ({
  icon: node?.icon,
  iconType: node?.iconType,
}));

export const sportHierarchyActiveSportIdSelector = generateItemSelector((node) => node?.sportId);

export const sportHierarchyCounterSelector = generateItemSelector(eventsCount);

export const sportHierarchySumOfTheCountersSelector = generateItemSelector(
  (node, source) => eventsCount(node, source) + (node?.outrightCounter ?? 0),
);

/** Whether the tab of events, and that of outrights, has nothing to show. */
export const sportHierarchyTabsStatesSelector = generateItemSelector(
  (node, source) => [!eventsCount(node, source), !node?.outrightCounter] as const,
);

function childrenOf(tree: Tree, parentPath: string) {
  return [...(tree.items.get(parentPath)?.values() ?? [])];
}

/** The group of e-sports comes with all sports. */
function isAnswered({ items }: Tree, parentPath: string) {
  return items.has(parentPath) || (parentPath === NODE_ID.E_SPORT && items.has(NODE_ID.ALL_SPORTS));
}

function nodeAt(tree: Tree, parentPath: string, path: string) {
  return tree.items.get(parentPath)?.get(path);
}

function shownPaths(tree: Tree, parentPath: string) {
  return tree.paths.get(parentPath) ?? NONE;
}

function toggledPaths(
  tree: Tree,
  parentPath: string,
  isFavourite?: boolean,
  names?: SportHierarchyDetails,
) {
  return isFavourite ? starredPaths(tree, parentPath, names) : shownPaths(tree, parentPath);
}

/**
 * The starred nodes that the tree has. Before its answer nobody knows which are missing, so none is
 * left out.
 */
function starredPaths(tree: Tree, parentPath: string, names?: SportHierarchyDetails) {
  const all = tree.favourites.get(parentPath) ?? NONE;
  const starred = all.filter((path) => hasKnownStar(tree, parentPath, path, names));
  if (!isAnswered(tree, parentPath)) return starred;
  return starred.filter((path) => nodeAt(tree, parentPath, path));
}

/**
 * Whether the node is a starred competition that still exists, or leads to one. The dictionary of
 * names has each that can return. Nothing has gone for good before the names are there.
 */
function hasKnownStar(
  tree: Tree,
  parentPath: string,
  path: string,
  names?: SportHierarchyDetails,
): boolean {
  const starred = tree.favourites.get(path);
  if (starred) return starred.some((child) => hasKnownStar(tree, path, child, names));
  const isNamed = !names?.size || names.has(sportHierarchyServerPath(path));
  return isNamed || nodeAt(tree, parentPath, path) !== undefined;
}

function eventsCount(node: SportHierarchyNode | undefined, source: Source) {
  if (!node || source === 'virtual') return 0;
  return source === 'live' ? node.liveCounter : node.prematchCounter;
}
