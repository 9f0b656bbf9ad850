/*
 * Puts children into a scroll view whose direction follows from two flags, and can lay an arrow
 * button over either side. useScrollArrows receives the scroll view's events through its handlers
 * and gives back which arrows have something left to show and what a press on them does.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { cn } from '@/kit/styles';
import { Box, getHitSlop } from '@/kit/ui';
import { Chevron } from '../chevron';
import { Pressable } from '../primitives';
import { useScrollArrows } from './useScrollArrows';

/**
 * The labels are translation keys, turned into words by Arrow when it renders.
 */
const ARROWS = {
  left: { place: 'left-0', testID: 'scrollLeft', label: 'sb_base:scrollList.left' },
  right: { place: 'right-0', testID: 'scrollRight', label: 'sb_base:scrollList.right' },
} as const;

interface ScrollListProps {
  /** Classes of the box that holds the children. */
  className?: string;
  enableHorizontalScroll?: boolean;
  /** Set it to false for a horizontal list: with both on, the list scrolls vertically. */
  enableVerticalScroll?: boolean;
  showArrows?: boolean;
  scrollAmount?: number;
  arrowClassName?: string;
  testID?: string;
  children: ReactNode;
}

export function ScrollList({
  className,
  enableHorizontalScroll = true,
  enableVerticalScroll = true,
  showArrows = false,
  scrollAmount = 240,
  arrowClassName,
  testID,
  children,
}: ScrollListProps) {
  const { scrollView, handlers, hasMoreLeft, hasMoreRight, scrollLeft, scrollRight } =
    useScrollArrows(scrollAmount);
  // The handlers are attached under the same condition as the arrows, since without arrows nothing
  // here reads what they track.
  const hasArrows = showArrows && enableHorizontalScroll;
  // Only a purely vertical list stretches, and the outer box and the scroll view must do so
  // together. With both flags left on, the list scrolls vertically but gets no flex-1.
  const fill = enableVerticalScroll && !enableHorizontalScroll ? 'flex-1' : undefined;

  return (
    <Box className={fill}>
      <ScrollView
        {...KEYBOARD_SCROLLABLE}
        {...(hasArrows && handlers)}
        ref={scrollView}
        testID={testID}
        className={fill}
        horizontal={enableHorizontalScroll && !enableVerticalScroll}
        scrollEnabled={enableHorizontalScroll || enableVerticalScroll}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
      >
        <Box className={className}>{children}</Box>
      </ScrollView>
      {hasArrows && hasMoreLeft && (
        <Arrow side="left" className={arrowClassName} onPress={scrollLeft} />
      )}
      {hasArrows && hasMoreRight && (
        <Arrow side="right" className={arrowClassName} onPress={scrollRight} />
      )}
    </Box>
  );
}

/**
 * The top edge is put at half the list's height, and the negative margin then lifts the button by
 * half of its own, which centres it. getHitSlop is told the 32 of the round box, not the 16 of the
 * chevron inside. The caller's classes come last.
 */
function Arrow({
  side,
  className,
  onPress,
}: {
  side: keyof typeof ARROWS;
  className?: string;
  onPress: () => void;
}) {
  const { t } = useRazoruzuTranslation();
  const { place, testID, label } = ARROWS[side];

  return (
    <Pressable
      testID={testID}
      aria-label={t(label)}
      hitSlop={getHitSlop({ width: 32, height: 32 })}
      onPress={onPress}
      className={cn(
        'absolute top-1/2 -mt-4 size-8 items-center justify-center rounded-full bg-[rgba(1,20,32,0.4)] shadow-md',
        place,
        className,
      )}
    >
      <Chevron direction={side} size={16} />
    </Pressable>
  );
}
