/*
 * Shows when the bet in context was placed, with day and time down to the second, in the small
 * text of the card.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useBet } from '../model/MyBetItemProps';
import { useCardText } from './useCardText';

export function MyBetPlaceTime({ style }: { style?: StyleProp<TextStyle> }) {
  const { getFormattedDate } = useDateFormats();
  const text = useCardText();
  const placeTime = useBet((slip) => slip.placeTime);
  // A slip without a place time renders nothing rather than a wrong date.
  if (!placeTime) return null;

  return (
    <Text style={[text.small, style]} testID="my-bet-place-time">
      {getFormattedDate(placeTime, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM_SS, true)}
    </Text>
  );
}
