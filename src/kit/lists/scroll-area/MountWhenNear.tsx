import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Dimensions, View } from 'react-native';
import { useScrollArea } from './ScrollArea';

/** Where no measurement comes, the children are not kept waiting for one. */
const MEASURE_TIMEOUT_MS = 250;

interface MountWhenNearProps {
  minHeight?: number;
  className?: string;
  testID?: string;
  children: ReactNode;
}

/** Creates its children once it is within a window's height of being seen; they then stay. */
export function MountWhenNear({ minHeight, children, ...props }: MountWhenNearProps) {
  const watch = useScrollArea()?.watch;
  const view = useRef<View>(null);
  const [isNear, setNear] = useState(!watch);

  useEffect(() => {
    if (isNear || !watch || !view.current) return undefined;
    const timer = setTimeout(() => setNear(true), MEASURE_TIMEOUT_MS);
    const id = watch.addToWatch({
      view: view.current,
      once: true,
      margin: Dimensions.get('window').height,
      onChange(isVisible) {
        clearTimeout(timer);
        setNear(isVisible);
      },
    });
    return () => {
      clearTimeout(timer);
      watch.removeFromWatch(id);
    };
  }, [isNear, watch]);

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
