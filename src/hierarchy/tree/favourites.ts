import { shallowEqual } from 'fast-equals';
import { NODE_ID, registerParentPath } from '@/vocabulary';
import { withEntry } from './withEntry';

/** By parent: a starred competition under its category, that under its sport, that under the top. */
export type Favourites = ReadonlyMap<string, readonly string[]>;

/** The path one level up; the top of the tree for a sport. */
const sportHierarchyParentPath = (path: string) => registerParentPath(path) || NODE_ID.ALL_SPORTS;

/** Stars a node and its ancestors. In each list the shown ones come first, in the shown order. */
export function addFavourite(
  favourites: Favourites,
  path: string,
  shownPaths: ReadonlyMap<string, readonly string[]>,
): Favourites {
  return chainOf(path).reduce((next, child) => {
    const parent = sportHierarchyParentPath(child);
    const starred = [...(next.get(parent) ?? []), child];
    const shown = shownPaths.get(parent)?.filter((sibling) => starred.includes(sibling)) ?? [];
    return withList(next, parent, [...new Set([...shown, ...starred])]);
  }, favourites);
}

/** Takes the star off a node, and off each ancestor that has no other starred child. */
export function removeFavourite(favourites: Favourites, path: string): Favourites {
  return chainOf(path).reduce((next, child) => {
    if (next.get(child)?.length) return next;
    const parent = sportHierarchyParentPath(child);
    const others = next.get(parent)?.filter((sibling) => sibling !== child) ?? [];
    return withList(next, parent, others);
  }, favourites);
}

/** The node, then its ancestors up to the sport. */
function chainOf(path: string): string[] {
  return path ? [path, ...chainOf(registerParentPath(path))] : [];
}

function withList(favourites: Favourites, parent: string, list: string[]) {
  if (shallowEqual(favourites.get(parent), list)) return favourites;
  return withEntry(favourites, parent, list.length > 0 ? list : undefined);
}
