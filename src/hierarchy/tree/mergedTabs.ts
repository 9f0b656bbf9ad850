import { LIVE_TABS_MERGED_PATH_TO_KEY, NODE_ID } from '@/vocabulary';
import { removeNode, type Tree } from './tree';

/** A live tab that two sports share stays while the partner has events, and then goes with it. */
export function removeLiveNode(tree: Tree, path: string, now: Date): Tree {
  const sports = [...(tree.items.get(NODE_ID.ALL_SPORTS)?.keys() ?? [])];
  if (sports.some((sport) => LIVE_TABS_MERGED_PATH_TO_KEY.get(sport) === path)) {
    return { ...tree, pendingRemovals: [...tree.pendingRemovals, path] };
  }

  const next = removeNode(tree, path, now);
  const main = LIVE_TABS_MERGED_PATH_TO_KEY.get(path);
  if (!main || !tree.pendingRemovals.includes(main)) return next;
  const pendingRemovals = tree.pendingRemovals.filter((marked) => marked !== main);
  return removeNode({ ...next, pendingRemovals }, main, now);
}

/** The tabs without the partners whose main tab is among them. */
export function filterMergedPaths<Tab extends { path: string }>(tabs: readonly Tab[]): Tab[] {
  return tabs.filter(({ path }) => {
    const main = LIVE_TABS_MERGED_PATH_TO_KEY.get(path);
    return !tabs.some((tab) => tab.path === main);
  });
}
