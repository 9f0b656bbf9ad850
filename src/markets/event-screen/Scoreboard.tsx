import { useDateFormats } from '@/app/format';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import type { Event } from '@/offer/event';
import { Image } from '@/ui/images';
import { getBackgroundVariantSourceBySportId } from './backgrounds';

/** In letters. What is longer would take more than three large lines. */
const LONG_NAME = 24;

/** The banner of an event that has not begun: who plays, and when. An outright has only a name. */
export function Scoreboard({ event }: { event: Event }) {
  const [home, away] = event.competitors ?? [];

  return (
    <Box testID="scoreboardContainer" className="min-h-24 justify-center bg-base-900">
      <Image
        src={getBackgroundVariantSourceBySportId(event.sportId)}
        resizeMode="cover"
        className="absolute inset-0"
      />
      {event.isOutright ? (
        <Box className="items-center gap-2 p-3">
          <Text testID="outrightName" className="text-center text-xl leading-5 font-bold">
            {event.name}
          </Text>
          <StartTime event={event} />
        </Box>
      ) : (
        <Box className="flex-row items-center gap-2 p-3">
          <Box testID="homeCompetitorName" className="flex-1">
            <CompetitorName name={home?.name} className="text-right" />
          </Box>
          <StartTime event={event} />
          <Box testID="awayCompetitorName" className="flex-1">
            <CompetitorName name={away?.name} />
          </Box>
        </Box>
      )}
    </Box>
  );
}

/** Never cut: two clubs of a town may differ in the last word only. */
function CompetitorName({ name = '', className }: { name?: string; className?: string }) {
  const size = name.length > LONG_NAME ? 'text-md leading-4' : 'text-xl leading-5';
  return <Text className={cn('font-bold', size, className)}>{name}</Text>;
}

function StartTime({ event: { startTime } }: { event: Event }) {
  const { getFormattedDate, getFormattedDateWithoutTime } = useDateFormats();
  return (
    <Box className="min-w-20 items-center rounded-md bg-black/55 px-2 py-1.5">
      <Text className="text-md leading-4 text-muted-foreground">
        {startTime ? getFormattedDateWithoutTime(startTime, 'DD MMM YYYY') : ''}
      </Text>
      <Text testID="startTime" className="text-2xl leading-6 font-bold">
        {startTime ? getFormattedDate(startTime, 'HH:mm', true) : ''}
      </Text>
    </Box>
  );
}
