import {
  type SportHierarchySource,
  type SportHierarchyState,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { createRequiredContext } from '@/kit/hooks';

/** Which node a row shows. Its pieces read the rest from the store, each what it shows. */
export interface NodePlace {
  path: string;
  parentPath: string;
  source: SportHierarchySource;
  depth: number;
  /** The node lists only its starred children. */
  isFavourite: boolean;
}

type NodeSelector<T> = (
  parentPath: string,
  source: SportHierarchySource,
  path: string,
) => (state: SportHierarchyState) => T;

export const [SportHierarchyProvider, useSportHierarchy] =
  createRequiredContext<NodePlace>('SportHierarchyProvider');

export function useNodeValue<T>(selector: NodeSelector<T>): T {
  const { parentPath, source, path } = useSportHierarchy();
  return useSportHierarchyStoreWithEq(selector(parentPath, source, path));
}
