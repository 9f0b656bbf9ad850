import { shallowEqual } from 'fast-equals';
import { filterByFilterTime } from '@/offer/event';
import { FILTER_TIME_IDS, type FilterTimeId, NODE_ID, registerParentPath } from '@/vocabulary';
import { sportHierarchyServerPath } from './esports';
import { dropUnreachable, type Favourites, forgetBranch, removeFavourite } from './favourites';
import type { SportHierarchyNode } from './node';
import { sportHierarchyStaticKeysSet } from './staticNodes';
import { withEntry } from './withEntry';

type Children = ReadonlyMap<string, SportHierarchyNode>;

/** The sport tree of one source. Every map is keyed by the path of a parent. */
export interface Tree {
  /**
   * In the order of arrival; a node that comes again keeps its place. A parent without an entry has
   * not been answered, one without children has none.
   */
  items: ReadonlyMap<string, Children>;
  /** What the screens list: in the operator's order, narrowed by the filter. */
  paths: ReadonlyMap<string, readonly string[]>;
  filter: FilterTimeId;
  favourites: Favourites;
  /** Merged live tabs that the server has taken away, and that stay for their partner's sake. */
  pendingRemovals: readonly string[];
}

export const EMPTY_TREE: Tree = {
  items: new Map(),
  paths: new Map(),
  filter: FILTER_TIME_IDS.ALL,
  favourites: new Map(),
  pendingRemovals: [],
};

/** Replaces all children of each parent that the nodes name. Stars of those that left go too. */
export function setNodes(tree: Tree, nodes: readonly SportHierarchyNode[], now: Date): Tree {
  let next = unmark(tree, nodes);
  let { favourites } = tree;
  for (const [parent, children] of groupByParent(nodes)) {
    next = withChildren(next, parent, children, now);
    const gone = favourites.get(parent)?.filter((path) => hasLeft(tree, path, children)) ?? [];
    favourites = removeFavourite(gone.reduce(forgetBranch, favourites), parent);
  }
  return { ...next, favourites: dropUnreachable(favourites) };
}

/** An answer without nodes takes none away, but from now on it is known that there are none. */
export function noteEmpty(tree: Tree, parent: string): Tree {
  return tree.items.has(parent)
    ? tree
    : { ...tree, items: withEntry(tree.items, parent, new Map()) };
}

export function activateNode(tree: Tree, node: SportHierarchyNode, now: Date): Tree {
  const children = new Map(tree.items.get(node.parentPath)).set(node.path, node);
  return withChildren(unmark(tree, [node]), node.parentPath, children, now);
}

export function removeNode(tree: Tree, path: string, now: Date): Tree {
  const next = { ...tree, favourites: dropUnreachable(forgetBranch(tree.favourites, path)) };
  // The path does not tell the parent: a virtual competition hangs directly under its sport.
  const family = [...tree.items].find(([, children]) => children.has(path));
  if (!family) return next;
  const [parent, children] = family;
  return withChildren(next, parent, withEntry(children, path, undefined), now);
}

export function changeFilter(tree: Tree, filter: FilterTimeId, now: Date): Tree {
  return [...tree.items].reduce(
    (next, [parent, children]) => withChildren(next, parent, children, now),
    { ...tree, filter },
  );
}

function withChildren(tree: Tree, parent: string, children: Children, now: Date): Tree {
  const filter = sportHierarchyStaticKeysSet.has(parent) ? FILTER_TIME_IDS.ALL : tree.filter;
  const shown = [...children.values()]
    .filter((node) => filterByFilterTime(new Date(node.nextEventStartTime ?? 0), filter, now))
    .sort((a, b) => a.order - b.order)
    .map(({ path }) => path);
  const before = tree.paths.get(parent);
  const list = shallowEqual(before ?? [], shown) ? before : shown;

  return {
    ...tree,
    items: withEntry(tree.items, parent, children),
    paths: withEntry(tree.paths, parent, children.size > 0 ? list : undefined),
  };
}

/** Until the flags have come there is no group of e-sports, but its starred ones are still there. */
function hasLeft({ favourites }: Tree, path: string, siblings: Children) {
  if (siblings.has(path)) return false;
  const eSports = path === NODE_ID.E_SPORT ? favourites.get(path) : undefined;
  return !eSports?.some((eSport) =>
    siblings.has(registerParentPath(sportHierarchyServerPath(eSport))),
  );
}

/** A node that the server lists again is no longer on its way out. */
function unmark(tree: Tree, nodes: readonly SportHierarchyNode[]): Tree {
  const isListed = (path: string) => nodes.some((node) => node.path === path);
  return { ...tree, pendingRemovals: tree.pendingRemovals.filter((path) => !isListed(path)) };
}

function groupByParent(nodes: readonly SportHierarchyNode[]) {
  const groups = new Map<string, Map<string, SportHierarchyNode>>();
  for (const node of nodes) {
    groups.set(node.parentPath, (groups.get(node.parentPath) ?? new Map()).set(node.path, node));
  }
  return groups;
}
