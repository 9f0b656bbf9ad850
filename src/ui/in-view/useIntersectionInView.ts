import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useIntersectionScrollView } from '@/ui/scroll';

/**
 * A reference for a view, and whether the enclosing `IntersectionScrollViewProvider` shows it. The
 * view must be there from the first render. With `once`, it stays in view once it was seen.
 */
export function useIntersectionInView({ once = false }: { once?: boolean } = {}) {
  const { addToWatch, removeFromWatch } = useIntersectionScrollView();
  const ref = useRef<View>(null);
  const [isInView, setInView] = useState(false);

  const watch = useEffectEvent((view: View) => {
    const id = addToWatch({ view, once, onChange: setInView });
    return () => removeFromWatch(id);
  });
  useEffect(() => (ref.current ? watch(ref.current) : undefined), []);

  return [ref, isInView] as const;
}
