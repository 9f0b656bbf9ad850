import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useIsNear } from './useIsNear';

interface MountWhenNearProps {
  minHeight?: number;
  className?: string;
  testID?: string;
  children: ReactNode;
}

/** Creates its children once it is within a window's height of being seen; they then stay. */
export function MountWhenNear({ minHeight, children, ...props }: MountWhenNearProps) {
  const [view, isNear] = useIsNear({ once: true });

  return (
    <View
      {...props}
      ref={view}
      collapsable={false}
      style={minHeight !== undefined && { minHeight }}
    >
      {isNear && children}
    </View>
  );
}
