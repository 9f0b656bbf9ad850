import { useState } from 'react';
import { useShouldReduceMotion } from '@/kit/motion';
import { findTabPlace, shareWidth } from './tabGeometry';
import { useScrollToSelectedTab } from './useScrollToSelectedTab';
import { useTabSelection, type TabSelectionProps } from './useTabSelection';

interface StripProps extends TabSelectionProps {
  scrollEnabled?: boolean;
  /** The strip's size, where it is known before the strip is measured. */
  layout?: { width: number; height: number };
}

/** All that a strip of tabs knows: the selection, where its indicator belongs, how it scrolls. */
export function useUnderlinedTabsController(
  tabIds: readonly string[],
  { scrollEnabled, layout, ...props }: StripProps,
) {
  const isAnimated = !useShouldReduceMotion();
  const [widths, setWidths] = useState<ReadonlyMap<string, number>>(() =>
    layout && !scrollEnabled ? shareWidth(tabIds, layout.width) : new Map(),
  );
  const isMeasured = tabIds.every((id) => widths.has(id));
  const { selectedId, select } = useTabSelection({
    ...props,
    tabIds,
    isSliding: isAnimated && isMeasured,
  });
  const selectedPlace = findTabPlace(tabIds, widths, selectedId);
  const scrollViewProps = useScrollToSelectedTab(selectedPlace, isAnimated, layout?.width);

  function setTabWidth(id: string, width: number) {
    // A screen that is hidden behind another measures nothing; its tabs keep their places.
    if (width === 0) return;
    setWidths((known) => (known.get(id) === width ? known : new Map(known).set(id, width)));
  }

  return { selectedId, selectedPlace, select, setTabWidth, scrollViewProps, isAnimated };
}
