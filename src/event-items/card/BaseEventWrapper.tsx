/*
 * Draws the outer box of a card around its children, with its look and visibility read from the
 * row's event data. An ordinary card gets a thin rounded frame, while a margin-zero card goes
 * without it and has a gradient before and after its content.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { useEvent } from '@/offer/event';
import { MarginZeroGradient } from '@/ui/margin-zero';
import { createThemedStyles } from '@/ui/theme';
import {
  eventDataIsMarginZeroSelector,
  unifiedEventDataIsDisabledSelector,
  useEventDataStore,
} from '../row-data';
import { BaseEventAnimatedWrapper } from './BaseEventAnimatedWrapper';

/** The frame of a card. It goes, with all that is in it, when the event closes. */
export function BaseEventWrapper({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const styles = useStyles();
  const { eventId } = useEvent();
  const isDisabled = useEventDataStore(unifiedEventDataIsDisabledSelector);
  const isMarginZero = useEventDataStore(eventDataIsMarginZeroSelector);
  // This return has to stay below the hooks: React needs the same hooks on each render, and the
  // flag can change while the card is mounted.
  if (isDisabled) return null;

  // The caller's style comes last, so it wins over the frame where both set a property.
  return (
    <BaseEventAnimatedWrapper
      testID={`base-event-wrapper-${eventId}`}
      style={[!isMarginZero && styles.frame, style]}
    >
      {isMarginZero && <MarginZeroGradient />}
      {children}
      {isMarginZero && <MarginZeroGradient />}
    </BaseEventAnimatedWrapper>
  );
}

const useStyles = createThemedStyles(({ colors, radius }) => ({
  frame: {
    overflow: 'hidden',
    borderWidth: 0.5,
    borderRadius: radius.sm,
    borderColor: colors.divider1,
  },
}));
