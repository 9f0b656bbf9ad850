/*
 * Lays tabs out in a horizontal strip and can bring one of them to its start. The strip knows no
 * active tab: the caller's `renderTab` decides that, and passes it to the tab component, which
 * draws the underline as its own border.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { HorizontalList, type ListHandle } from '@/kit/lists';
import { cn } from '@/kit/styles';
import { Box, TouchableView, type TouchableViewProps } from '@/kit/ui';

interface Props<Tab> {
  data: readonly Tab[];
  keyExtractor: (tab: Tab) => string;
  /** Renders a `StaticUnderlinedTab`. */
  renderTab: (tab: Tab) => ReactElement;
  /** The key of the tab that is scrolled to the strip's start. */
  scrollsTo?: string;
  /** For a strip that grows with the offer. */
  asFlatList?: boolean;
  testID: string;
}

/** A strip of tabs whose underline does not slide. */
export function StaticUnderlinedTabs<Tab>({ renderTab, scrollsTo, testID, ...list }: Props<Tab>) {
  const strip = useRef<ListHandle>(null);
  // State and not a ref, as the first layout has to run the effect below once more.
  const [isLaidOut, setLaidOut] = useState(false);
  // -1 when `scrollsTo` is missing or names no tab: then the strip stays where the customer left
  // it.
  const index = list.data.findIndex((tab) => list.keyExtractor(tab) === scrollsTo);

  useEffect(() => {
    if (isLaidOut && index >= 0) strip.current?.scrollToIndex({ index, animated: false });
  }, [isLaidOut, index]);

  // Stands after the hooks, which must run in the same order on every render, also while there are
  // no tabs.
  if (list.data.length === 0) return null;
  return (
    <Box testID={testID} className="border-b border-border bg-background">
      <HorizontalList
        {...list}
        ref={strip}
        role="tablist"
        renderItem={({ item }) => renderTab(item)}
        onLayout={() => setLaidOut(true)}
      />
    </Box>
  );
}

export function StaticUnderlinedTab({
  isActive,
  className,
  ...touchable
}: TouchableViewProps & { isActive: boolean }) {
  return (
    <TouchableView
      {...touchable}
      role="tab"
      aria-selected={isActive}
      className={cn(
        'items-center justify-center gap-1 border-b-3 pt-0.75',
        isActive ? 'border-primary bg-base-500' : 'border-transparent',
        className,
      )}
    />
  );
}
