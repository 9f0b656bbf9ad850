/*
 * Draws one row with the two teams around the score or the start time, and makes all of it a link
 * to the event. The clock alone decides between the two: with one, the score stands in the middle
 * and a live badge on the edge; with none or an empty one, the start time does. The team names and
 * ids arrive as props from the header, while the event itself is read from the store only at a
 * press.
 */
import { CDN_LOGOS_URL } from '@/app/endpoints';
import { useDateFormats } from '@/app/format';
import { useLanguage } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { LiveBadge } from '@/event-items';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Event } from '@/offer/event';
import { hasLongWord } from '@/offer/names';
import { eventItemSelector, store } from '@/offer/store';
import { LegacyImage } from '@/ui/images';
import type { EventID } from '@/vocabulary';
import { getEventTarget } from './rules';

const SHADOW = { boxShadow: '0 4px 8px #00000040' };

interface Props {
  eventId: EventID;
  homeTeamName: string;
  awayTeamName: string;
  /**
   * Without an id the team has no icon, but its name still shows.
   */
  homeCompetitorId?: string;
  awayCompetitorId?: string;
  startTime?: Date;
  /** Of a match in play. */
  clock?: string;
  /**
   * Shown only together with a clock; a score without one is ignored, and the start time appears
   * instead.
   */
  score?: string;
}

/** Who plays, and when or how it stands. A press opens the event with all its markets. */
export function MatchInfo({ eventId, startTime, clock, score, ...teams }: Props) {
  const router = useUnifiedRouter();
  const language = useLanguage();
  // Reads the store at the moment of the press instead of subscribing, so the target comes from
  // the latest event and a change of price does not render this row.
  const openEvent = () =>
    router(getEventTarget(new Event(eventItemSelector(store.getState(), eventId), language)));

  return (
    <TouchableView
      testID="advanced-player-props-match-info-clickable"
      role="link"
      className="w-full px-3 pt-3.5"
      onPress={openEvent}
    >
      <Box
        testID="advanced-player-props-match-info"
        className="min-h-[35px] flex-row items-center gap-1.5 rounded-md bg-[#00090F73] px-[7px]"
        style={SHADOW}
      >
        <TeamName name={teams.homeTeamName} className="text-right" />
        <TeamIcon competitorId={teams.homeCompetitorId} />
        {clock ? (
          <Text testID="advanced-player-props-match-info-score" className="px-1 text-lg font-bold">
            {score}
          </Text>
        ) : (
          <StartTime startTime={startTime} />
        )}
        <TeamIcon competitorId={teams.awayCompetitorId} />
        <TeamName name={teams.awayTeamName} />
      </Box>
      {!!clock && (
        // On the upper edge: between long names it has no room, and the prices below must not move.
        <Box className="absolute inset-x-0 -top-1.5 items-center">
          <LiveBadge text={clock} />
        </Box>
      )}
    </TouchableView>
  );
}

function StartTime({ startTime }: Pick<Props, 'startTime'>) {
  const { getFormattedDate, getFormattedDateWithoutTime } = useDateFormats();
  // Both lines stay in place with empty texts when the start is unknown, so the row keeps its
  // layout when the time arrives.
  return (
    <Box testID="advanced-player-props-match-info-date" className="items-center px-1">
      <Text className="text-[calc(9px*var(--letter-scale))] leading-3 font-medium text-muted-foreground">
        {startTime ? getFormattedDateWithoutTime(startTime, 'DD MMM') : ''}
      </Text>
      <Text className="text-[calc(11px*var(--letter-scale))] leading-3.5">
        {startTime ? getFormattedDate(startTime, 'HH:mm', true) : ''}
      </Text>
    </Box>
  );
}

function TeamName({ name, className }: { name: string; className?: string }) {
  // Both names grow equally, which keeps the middle centred as long as both icons are there. A
  // name with a long word gets the smaller size, and a name may take up to three lines.
  return (
    <Text
      testID="advanced-player-props-match-info-team-name"
      numberOfLines={3}
      className={cn(
        'flex-1 leading-3.5 font-semibold',
        hasLongWord(name) ? 'text-sm' : 'text-md',
        className,
      )}
    >
      {name}
    </Text>
  );
}

function TeamIcon({ competitorId }: { competitorId?: string }) {
  // Leaves no gap for the missing icon: the two names share its 20 points and the spacing, so the
  // middle moves by half of that towards this side.
  if (!competitorId) return null;
  return (
    <LegacyImage
      aria-hidden
      testID="team-logo"
      cdnUrl={CDN_LOGOS_URL}
      src={`/${competitorId}.svg`}
      alt="Player props logo"
      width={20}
      height={20}
    />
  );
}
