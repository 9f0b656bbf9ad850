/*
 * Draws the small pill with the date, the time and the number of markets of an event. The values
 * come from the surrounding event data, while `eventId` serves the bet slip check and the badge.
 * The formatted date is cut at its "|" signs, and the pieces are joined again with drawn
 * separators.
 */
import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { betSlipIsEventActiveSelector, useBetSlipStore } from '@/betslip/model';
import {
  EventBaseMarketsNumber,
  eventDataExpectedResultingTimeWithMNSelector,
  useEventDataStoreWithEq,
} from '@/event-items';
import { createThemedStyles } from '@/ui/theme';
import type { EventID } from '@/vocabulary';

/** "Today | 20:45 | +12": when the result is expected, and how many more markets there are. */
export function FantasyListEventTimeWithMN({ eventId }: { eventId: EventID }) {
  const styles = useStyles();
  const { getFormattedDate } = useDateFormats();
  const { mn, expectedResultingTime: time } = useEventDataStoreWithEq(
    eventDataExpectedResultingTimeWithMNSelector,
  );
  const isOnSlip = useBetSlipStore(betSlipIsEventActiveSelector(eventId));

  // Without a time this is an empty string, which splits into one empty piece that the filter
  // below removes.
  const date = time ? getFormattedDate(time, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM) : '';
  // "Today | 20:45" and 12 become `['Today', '20:45', 12]`. The filter also drops a count that is
  // 0 or missing, so no badge stands for nothing.
  const pieces = [...date.split('|').map((piece) => piece.trim()), mn].filter(Boolean);
  // Keeps an empty pill with its dark background from showing.
  if (pieces.length === 0) return null;

  // The type tells the pieces apart: a number becomes the badge and a string plain text, so `mn`
  // must not be turned into a string on the way. A separator goes before each piece but the first.
  return (
    <View style={styles.pill}>
      {pieces.map((piece, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.separator} />}
          {typeof piece === 'number' ? (
            <EventBaseMarketsNumber badge={piece} eventId={eventId} isActive={isOnSlip} />
          ) : (
            <Text style={styles.text}>{piece}</Text>
          )}
        </Fragment>
      ))}
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, fonts, radius }) => ({
  pill: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 2,
    borderRadius: radius.sm,
    backgroundColor: '#000A',
  },
  separator: { width: 1, height: 12, backgroundColor: colors.divider1 },
  text: { ...fonts.bodySmall, paddingHorizontal: 4 },
}));
