import { shallowEqual } from 'fast-equals';
import { filterByFilterTime } from '@/offer/event';
import { FILTER_TIME_IDS, type FilterTimeId } from '@/vocabulary';
import type { Favourites } from './favourites';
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
  /** Only the customer changes them: the star of a node that has left waits for its return. */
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

/** Replaces all children of each parent that the nodes name. */
export function setNodes(tree: Tree, nodes: readonly SportHierarchyNode[], now: Date): Tree {
  return [...groupByParent(nodes)].reduce(
    (next, [parent, children]) => withChildren(next, parent, children, now),
    unmark(tree, nodes),
  );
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
  // The path does not tell the parent: a virtual competition hangs directly under its sport.
  const family = [...tree.items].find(([, children]) => children.has(path));
  if (!family) return tree;
  const [parent, children] = family;
  return withChildren(tree, parent, withEntry(children, path, undefined), now);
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
    .filter((node) => filterByFilterTime(nextStartOf(node, now), filter, now))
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

/**
 * One that has passed counts as now: more may follow, of which the server has not told yet. A node
 * without any lies in no filter's time.
 */
function nextStartOf({ nextEventStartTime }: SportHierarchyNode, now: Date): Date {
  if (nextEventStartTime === null) return new Date(0);
  const start = new Date(nextEventStartTime);
  return start < now ? now : start;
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
