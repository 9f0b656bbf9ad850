/*
 * Turns the flat table of competitions into the nodes of the navigation tree. Each competition
 * yields its sport, its category and itself, so shared parents come up repeatedly, and the first
 * node with a given path is kept. Numbering comes after that, since repeated nodes would otherwise
 * be counted among their siblings.
 */
import type { Words } from '../words';
import { type Competition, COMPETITIONS, ROOT_PATH } from './competitions';

export type TreeNode = {
  id: string;
  nodeId: string;
  parentNodeId: string | null;
  sportId: string;
  categoryId: string | null;
  competitionId: string | null;
  /**
   * For virtual sports this differs from what parentNodeId suggests: the competition
   * virtual-football/liga/vflm has virtual-football here, while parentNodeId still names its
   * category.
   */
  parentPath: string;
  path: string;
  type: 'SPORT' | 'CATEGORY' | 'COMPETITION';
  icon: string;
  iconType: 'KVSIcons' | 'KVSCountryFlags';
  name: Words;
  /**
   * Place among the nodes with the same parentPath, counted from 1.
   */
  order: number;
};

/** Every sport, category and competition, in the order in which they are shown. */
export const TREE: TreeNode[] = Object.values(COMPETITIONS)
  .flatMap(branchOf)
  .filter((node, index, all) => all.findIndex(({ path }) => path === node.path) === index)
  .map((node, index, all) => ({
    ...node,
    order: all.slice(0, index + 1).filter(({ parentPath }) => parentPath === node.parentPath)
      .length,
  }));

function branchOf({ sport, category, ...competition }: Competition): Omit<TreeNode, 'order'>[] {
  const categoryPath = `${sport.nodeId}/${category.nodeId}`;
  // The virtual tree skips the categories.
  const isVirtual = sport.nodeId.startsWith('virtual-');
  // Shared by the category and the competition, which therefore shows its category's icon. The
  // const assertion keeps iconType a literal, as TreeNode demands.
  const inCategory = {
    sportId: sport.id,
    categoryId: category.id,
    icon: category.icon,
    iconType: 'KVSCountryFlags',
  } as const;
  return [
    {
      id: sport.id,
      nodeId: sport.nodeId,
      parentNodeId: null,
      sportId: sport.id,
      categoryId: null,
      competitionId: null,
      parentPath: ROOT_PATH,
      path: sport.nodeId,
      type: 'SPORT',
      icon: sport.icon,
      iconType: 'KVSIcons',
      name: sport.name,
    },
    {
      ...inCategory,
      id: category.id,
      nodeId: category.nodeId,
      parentNodeId: sport.nodeId,
      competitionId: null,
      parentPath: isVirtual ? '' : sport.nodeId,
      path: categoryPath,
      type: 'CATEGORY',
      name: category.name,
    },
    {
      ...inCategory,
      id: competition.id,
      nodeId: competition.nodeId,
      parentNodeId: category.nodeId,
      competitionId: competition.id,
      parentPath: isVirtual ? sport.nodeId : categoryPath,
      path: competition.path,
      type: 'COMPETITION',
      name: competition.name,
    },
  ];
}
