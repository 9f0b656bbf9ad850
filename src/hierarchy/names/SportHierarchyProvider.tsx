import type { ReactNode } from 'react';
import { createRequiredContext } from '@/kit/hooks';

interface TreeNode {
  path: string;
  parentPath: string;
  depth: number;
  isNested: boolean;
  /** The node lists only its favourite children. */
  isFavourite: boolean;
  source: string;
}

type Props = Pick<TreeNode, 'path' | 'parentPath'> &
  Partial<Pick<TreeNode, 'depth' | 'isFavourite' | 'source'>> & { children: ReactNode };

const [NodeContext, useSportHierarchy] = createRequiredContext<TreeNode>('SportHierarchyProvider');
export { useSportHierarchy };

/** Tells the pieces of a row of the sport tree which node they draw. */
export function SportHierarchyProvider(props: Props) {
  const { path, parentPath, depth = 0, isFavourite = false, source = 'prematch' } = props;
  return (
    <NodeContext value={{ path, parentPath, depth, isNested: depth !== 0, isFavourite, source }}>
      {props.children}
    </NodeContext>
  );
}
