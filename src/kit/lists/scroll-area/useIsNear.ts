import { useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';
import { useScrollArea } from './ScrollArea';

interface Options {
  /**
   * With it, starts as not near and stays near once it has been. Without it, starts as near and
   * changes with each scroll.
   */
  once?: boolean;
  /**
   * The view's index in its list. A new one measures the view again: reordering a list is no
   * scroll.
   */
  place?: number;
  /** How near, in heights of the window. */
  windows?: number;
}

/**
 * A reference for a view, and whether it is near to being seen. Outside a
 * scroll area it always is.
 */
export function useIsNear({ once = false, place, windows = 1 }: Options) {
  const watch = useScrollArea()?.watch;
  const view = useRef<View>(null);
  const [isNear, setNear] = useState(!watch || !once);

  useEffect(() => {
    if (!watch || !view.current) return undefined;
    const margin = windows * Dimensions.get('window').height;
    const id = watch.addToWatch({ view: view.current, margin, once, onChange: setNear });
    return () => watch.removeFromWatch(id);
  }, [watch, once, place, windows]);

  return [view, isNear] as const;
}
