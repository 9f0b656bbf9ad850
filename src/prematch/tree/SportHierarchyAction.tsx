/*
 * Provides the pressable base of the tree's rows and a variant that navigates. Both take the node
 * from the context, so neither can be used outside SportHierarchyProvider.
 */
import type { ReactNode } from 'react';
import { useUnifiedRouter } from '@/app/router';
import { sportHierarchyTypeSelector } from '@/hierarchy';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { TouchableView, type TouchableViewProps } from '@/kit/ui';
import { nodeTarget } from './nodeTarget';
import { useNodeValue, useSportHierarchy } from './SportHierarchyProvider';

/** The pressable area of a row, indented by its depth. */
export function SportHierarchyAction(props: TouchableViewProps) {
  const { depth } = useSportHierarchy();
  const indent = useResponsiveView(BreakpointsQuery.isMobile) ? 36 : 24;
  // The caller's props are spread first, so a className or style among them is overridden. At
  // depth 2 the left padding is 72 on a phone and 48 elsewhere; depth 0 keeps the padding of p-2
  // and gets a background instead.
  return (
    <TouchableView
      {...props}
      className={cn('min-h-10 flex-row items-center gap-2 p-2', depth === 0 && 'bg-base-600')}
      style={depth > 0 && { paddingLeft: indent * depth }}
    />
  );
}

/** A row that opens its node's screen. */
export function SportHierarchyRedirect({ children }: { children: ReactNode }) {
  const router = useUnifiedRouter();
  // For a type without a screen the target is undefined, and the press is then ignored.
  const target = nodeTarget(useNodeValue(sportHierarchyTypeSelector), useSportHierarchy());
  return (
    <SportHierarchyAction role="link" onPress={() => target && router(target)}>
      {children}
    </SportHierarchyAction>
  );
}
