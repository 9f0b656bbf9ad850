import { useDateFormats } from '@/app/format';
import { Box, Text } from '@/kit/ui';
import type { Event } from '@/offer/event';
import { Image } from '@/ui/images';
import { getBackgroundVariantSourceBySportId } from './backgrounds';

/** The banner of an event that has not begun: who plays, and when. */
export function Scoreboard({ event }: { event: Event }) {
  const { getFormattedDate, getFormattedDateWithoutTime } = useDateFormats();
  const { startTime } = event;
  const [home, away] = event.competitors ?? [];

  return (
    <Box testID="scoreboardContainer" className="min-h-24 justify-center bg-base-900">
      <Image
        src={getBackgroundVariantSourceBySportId(event.sportId)}
        resizeMode="cover"
        className="absolute inset-0"
      />
      <Box className="flex-row items-center p-3">
        <Box testID="homeCompetitorName" className="flex-1">
          <Text numberOfLines={3} className="text-right text-xl leading-5 font-bold">
            {home?.name}
          </Text>
        </Box>
        <Box className="w-28 items-center">
          <Box className="min-w-20 items-center rounded-md bg-black/55 px-2 py-1.5">
            <Text className="text-md leading-4 text-muted-foreground">
              {startTime ? getFormattedDateWithoutTime(startTime, 'DD MMM YYYY') : ''}
            </Text>
            <Text testID="startTime" className="text-2xl leading-6 font-bold">
              {startTime ? getFormattedDate(startTime, 'HH:mm', true) : ''}
            </Text>
          </Box>
        </Box>
        <Box testID="awayCompetitorName" className="flex-1">
          <Text numberOfLines={3} className="text-xl leading-5 font-bold">
            {away?.name}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
