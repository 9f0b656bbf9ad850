/*
 * Colours one pair of scores and passes it on to `EventBaseScore`, adding the event's id from
 * context.
 */
import { useEvent } from '@/offer/event';
import { useTheme } from '@/ui/theme';
import type { ScorePair } from '../row-data';
import { EventBaseScore } from './EventBaseScore';

interface Props extends ScorePair {
  title: string;
  titleTestId: string;
  isFinalScore?: boolean;
}

/** Marks the upper line while the home side is ahead, else the lower one. */
export function ScoreColumn({ isHomeAhead, ...column }: Props) {
  const { eventId } = useEvent();
  const { brandYellow, white, dark100 } = useTheme().theme.colors;
  // The match score is marked in yellow against white, a period in white against grey. The flag
  // alone picks the line; the scores are not compared here.
  const [marked, plain] = column.isFinalScore ? [brandYellow, white] : [white, dark100];

  return (
    <EventBaseScore
      {...column}
      eventId={eventId}
      firstScoreColor={isHomeAhead ? marked : plain}
      secondScoreColor={isHomeAhead ? plain : marked}
    />
  );
}
