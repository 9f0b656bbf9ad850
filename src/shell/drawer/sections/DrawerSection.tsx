/*
 * Draws a titled section of the drawer that folds when its header is pressed, and a skeleton to
 * hold its place while data loads. React state holds the flag for the label and the next toggle,
 * while a shared value from 0 to 1 drives the arrow and the height. The flag is stored under the
 * section's id, and both components read it through wasLeftExpanded.
 */
import { type ReactNode, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { appStorage } from '@/app/storage';
import { AnimatedBox } from '@/kit/motion';
import { useCSSVariable } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { SkeletonLoader } from '@/ui/skeleton';

const TOGGLE_MS = 300;
/**
 * Stands for no limit, since a number is needed where the animated height ends.
 */
const UNLIMITED_HEIGHT = 100_000;

const SECTION = 'border-t border-base-400';
const HEADER = 'min-h-11 flex-row items-center justify-between px-3';
const PADDING = 'px-3 pt-1.5 pb-4';

interface DrawerSectionProps {
  /** The storage key of its expanded flag, read once. Without one it cannot be collapsed. */
  id?: string;
  title: string;
  withPadding?: boolean;
  children: ReactNode;
}

export function DrawerSection({ id, title, withPadding, children }: DrawerSectionProps) {
  const grey = useCSSVariable('--color-base-100');
  const [isExpanded, setExpanded] = useState(() => wasLeftExpanded(id));
  const progress = useSharedValue(isExpanded ? 1 : 0);
  const contentHeight = useSharedValue(0);

  // Expanded gives (1 - 1) * 180 = 0 degrees, collapsed gives 180, which turns the arrow upside
  // down.
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${(1 - progress.get()) * 180}deg` }],
  }));
  // Halfway through, content 200 high is cut at 200 * 0.5 = 100. Once fully open the measured
  // height no longer counts, so content that grows later is not clipped.
  const reveal = useAnimatedStyle(() => ({
    display: progress.get() === 0 ? 'none' : 'flex',
    opacity: progress.get(),
    maxHeight: progress.get() === 1 ? UNLIMITED_HEIGHT : contentHeight.get() * progress.get(),
  }));

  // isExpanded is the value from before the press on all three lines, so each of them negates it.
  function toggle(storageKey: string) {
    void appStorage.setData(storageKey, String(!isExpanded));
    progress.set(withTiming(isExpanded ? 0 : 1, { duration: TOGGLE_MS }));
    setExpanded(!isExpanded);
  }

  const heading = <Text className="shrink text-md font-semibold">{title.toUpperCase()}</Text>;

  return (
    <Box className={SECTION}>
      {id ? (
        <TouchableView aria-expanded={isExpanded} className={HEADER} onPress={() => toggle(id)}>
          {heading}
          <AnimatedBox style={turn}>
            <Chevron direction="up" size={14} color={grey} />
          </AnimatedBox>
        </TouchableView>
      ) : (
        <Box className={HEADER}>{heading}</Box>
      )}
      <AnimatedBox className="overflow-hidden" style={reveal}>
        <Box
          className={withPadding ? PADDING : 'pb-2'}
          onLayout={(event) => contentHeight.set(event.nativeEvent.layout.height)}
        >
          {children}
        </Box>
      </AnimatedBox>
    </Box>
  );
}

/**
 * Follows the stored flag, so a section left collapsed shows only its header while it loads.
 */
export function DrawerSectionSkeleton({ id }: Pick<DrawerSectionProps, 'id'>) {
  return (
    <Box className={SECTION}>
      <Box className={HEADER}>
        <SkeletonLoader height={12} minWidth={100} />
      </Box>
      {wasLeftExpanded(id) && (
        <Box className={`${PADDING} gap-3`}>
          {[0, 1, 2].map((line) => (
            <SkeletonLoader key={line} height={17} />
          ))}
        </Box>
      )}
    </Box>
  );
}

/**
 * Only a stored 'false' collapses. A section never toggled, or one without an id, starts expanded.
 */
const wasLeftExpanded = (id?: string) => !id || appStorage.peek(id) !== 'false';
