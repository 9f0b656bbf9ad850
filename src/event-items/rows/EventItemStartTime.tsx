/*
 * Shows an event's start as day, month, year and time on a single line, in a plainer or a stronger
 * text style depending on whether the event is popular.
 */
import { Text } from 'react-native';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useEvent } from '@/offer/event';
import { createThemedStyles } from '@/ui/theme';
import { unifiedEventDataStartTimeSelector, useEventDataStore } from '../row-data';
import { LINE_HEIGHT, rowText } from '../rowText';

export function EventItemStartTime() {
  const styles = useStyles();
  const { eventId, isPopular } = useEvent();
  const { getFormattedDate } = useDateFormats();
  const startTime = useEventDataStore(unifiedEventDataStartTimeSelector);

  // Without a start time the `Text` is still rendered, just with nothing to read in it.
  return (
    <Text
      numberOfLines={1}
      testID={`eventDateTime.${eventId}`}
      style={isPopular ? styles.popular : styles.time}
    >
      {startTime && getFormattedDate(startTime, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM)}
    </Text>
  );
}

/**
 * Line heights follow `letterScale`, so they grow together with the letters.
 */
const useStyles = createThemedStyles((theme) => ({
  time: {
    ...rowText(theme, 'md'),
    lineHeight: LINE_HEIGHT * theme.letterScale,
    color: theme.colors.dark100,
  },
  popular: { ...rowText(theme, 'md', '500'), lineHeight: LINE_HEIGHT * theme.letterScale },
}));
