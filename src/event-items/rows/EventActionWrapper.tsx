/*
 * Frames the row of one event and turns a press on it into opening that event. The connected
 * wrapper takes the event's id and popularity from `useEvent`, its margin flag from the row's
 * store and the press handler from `useEventRouter`, then hands them to a presentational frame
 * that knows nothing of where they came from. The skeleton shares the frame's styles but reads no
 * event, so it can stand where none is loaded yet.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableView } from '@/kit/ui';
import { useEvent } from '@/offer/event';
import { createThemedStyles } from '@/ui/theme';
import { LIVE_EVENT_ITEM_MIN_HEIGHT, PREMATCH_EVENT_ITEM_MIN_HEIGHT } from '@/vocabulary';
import { eventDataIsMarginZeroSelector, useEventDataStore, useEventRouter } from '../row-data';

interface Props {
  /** The body of a card, in place of a line of a list. */
  mobile?: boolean;
  variant?: 'event' | 'liveEvent';
  children: ReactNode;
}

interface ActionProps extends Props {
  testID: string;
  onPress: () => void;
  isPopular?: boolean;
  isMarginZero?: boolean;
}

export function EventActionWrapper({ mobile, variant, children }: Props) {
  const { eventId, isPopular } = useEvent();
  const isMarginZero = useEventDataStore(eventDataIsMarginZeroSelector);
  const openEvent = useEventRouter();

  return (
    <EventBaseAction
      mobile={mobile}
      variant={variant}
      testID={variant === 'liveEvent' ? `liveEventItem_${eventId}` : `eventContainer.${eventId}`}
      onPress={openEvent}
      isPopular={isPopular}
      isMarginZero={isMarginZero}
    >
      {children}
    </EventBaseAction>
  );
}

/** The frame of a row. A press on anything in it that takes none itself opens the event. */
export function EventBaseAction(props: ActionProps) {
  // `mobile` outranks `variant` when the base style is picked, so in a card the variant changes no
  // more than the `testID` that the wrapper builds.
  const { mobile, variant = 'event', testID, onPress, isPopular, isMarginZero, children } = props;
  const styles = useStyles();

  return (
    <TouchableView
      role="link"
      testID={testID}
      onPress={onPress}
      style={[
        styles[mobile ? 'mobile' : variant],
        isPopular && styles.popular,
        isMarginZero && styles.marginZero,
      ]}
    >
      {children}
    </TouchableView>
  );
}

export function EventActionWrapperSkeleton({ mobile, variant = 'event', children }: Props) {
  const styles = useStyles();
  return <View style={styles[mobile ? 'mobile' : variant]}>{children}</View>;
}

const useStyles = createThemedStyles(({ colors, spacing, boxScale }) => {
  const line = {
    padding: spacing.sm,
    borderBottomWidth: 1,
    borderColor: colors.divider1,
    backgroundColor: colors.dark800,
  };
  // The first three are bases, of which a row gets one; `popular` and `marginZero` are laid over
  // it in that order, and the later wins. A popular row with zero margin thus loses its bottom
  // border and ends on `dark900`, not `dark600`.
  return {
    mobile: { flexGrow: 1, padding: spacing.sm, gap: spacing.sm, backgroundColor: colors.dark600 },
    event: {
      ...line,
      flexDirection: 'row',
      gap: spacing.sm,
      minHeight: PREMATCH_EVENT_ITEM_MIN_HEIGHT * boxScale,
    },
    liveEvent: { ...line, minHeight: LIVE_EVENT_ITEM_MIN_HEIGHT * boxScale },
    popular: { flexGrow: 1, borderBottomWidth: 0, backgroundColor: colors.dark600 },
    marginZero: { backgroundColor: colors.dark900 },
  };
});
