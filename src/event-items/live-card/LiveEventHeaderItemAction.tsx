/*
 * Draws the frame of a live event's small card and decides whether a press on it opens the event.
 * The event's id comes from the event context and the hidden flag from the row's data store, so
 * both providers have to stand above it. One set of frame props goes either to a plain view or to
 * a touchable one, which keeps the two looks the same.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PressEvent, TouchableView } from '@/kit/ui';
import { useEvent } from '@/offer/event';
import { SkeletonLoader } from '@/ui/skeleton';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { eventDataHideEventDetailsSelector, useEventDataStore, useEventRouter } from '../row-data';

/**
 * The score in the card's details takes this as its line width too. Unlike the height, it does not
 * grow with `boxScale`.
 */
export const CARD_WIDTH = 240;
const CARD_HEIGHT = 100;

export interface CardProps {
  /** Takes no press and is as wide as its container. */
  readonly?: boolean;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Called before the event opens. */
  onPress?: (event: PressEvent) => void;
}

/** The card's frame; nothing while there is nothing to show in it. */
export function LiveEventHeaderItemAction({
  readonly = false,
  isActive,
  borderColor,
  style,
  onPress,
  children,
}: CardProps & { isActive: boolean; children: ReactNode }) {
  const styles = useStyles();
  const { eventId } = useEvent();
  const openEvent = useEventRouter();
  const isHidden = useEventDataStore(eventDataHideEventDetailsSelector);
  // This return stands below the hooks because React needs them to run in the same order on every
  // render.
  if (isHidden) return null;

  // Later styles win: the yellow of an open event covers `borderColor`, and the caller's `style`
  // can override both.
  const frame = {
    testID: `liveEventHeaderItem${eventId}`,
    style: [
      styles.card,
      !readonly && styles.fixedWidth,
      !!borderColor && { borderColor },
      isActive && styles.active,
      style,
    ],
    children,
  };
  if (readonly) return <View {...frame} />;

  function press(event: PressEvent) {
    onPress?.(event);
    openEvent();
  }

  return <TouchableView {...frame} role="link" onPress={press} />;
}

/** As big as the card, so that nothing below it moves when it comes. */
export function LiveEventHeaderItemSkeleton() {
  const { boxScale } = useTheme().theme;
  return (
    <SkeletonLoader className="self-start" height={CARD_HEIGHT * boxScale} minWidth={CARD_WIDTH} />
  );
}

/**
 * The border has the background's colour until another is set, so colouring it moves nothing
 * inside the card.
 */
const useStyles = createThemedStyles(({ colors, radius, spacing, boxScale }) => ({
  card: {
    height: CARD_HEIGHT * boxScale,
    gap: 2,
    padding: spacing.sm,
    borderWidth: 1,
    borderRadius: radius.sm,
    borderColor: colors.dark600,
    backgroundColor: colors.dark600,
  },
  fixedWidth: { width: CARD_WIDTH },
  active: { borderColor: colors.brandYellow },
}));
