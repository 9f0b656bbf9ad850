import { fantasyTestProps } from '@/app/testIds';
import { unifiedEventDataSportIdSelector, useEventDataStore } from '@/event-items';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { getBackgroundVariantSourceBySportId } from '@/markets';
import { hasLongWord } from '@/offer/names';
import { Vs } from '@/ui/icons';
import { Image } from '@/ui/images';
import { CompetitorLogo } from '../pictures';
import { RealEventLink } from './RealEventLink';
import { type Side, useSide } from './useSide';

const LOOKS = {
  home: {
    testID: fantasyTestProps.fantasyClassicsDerbyHomeTeam,
    row: 'flex-row',
    texts: 'items-end',
    align: 'text-right',
  },
  away: {
    testID: fantasyTestProps.fantasyClassicsDerbyAwayTeam,
    row: 'flex-row-reverse',
    texts: 'items-start',
    align: 'text-left',
  },
};

/** Two clubs, with their crests. */
export function FantasyEventHeader() {
  const sportId = useEventDataStore(unifiedEventDataSportIdSelector);

  return (
    <Box
      testID={fantasyTestProps.fantasyEventHeader}
      className="mb-1 min-h-24 flex-row items-center gap-2 px-2 py-1"
    >
      <Image
        src={getBackgroundVariantSourceBySportId(sportId ?? '')}
        resizeMode="cover"
        className="absolute inset-0"
      />
      <Team side="home" />
      <Box>
        <Vs />
      </Box>
      <Team side="away" />
    </Box>
  );
}

function Team({ side }: { side: Side }) {
  const { competitorId, name, realEventName, openRealEvent } = useSide(side);
  const { testID, row, texts, align } = LOOKS[side];

  return (
    <Box testID={testID} className={cn('flex-1 items-center gap-1', row)}>
      <Box className={cn('min-w-20 flex-1', texts)}>
        <Text
          testID={fantasyTestProps.fantasyCompetitorName}
          numberOfLines={3}
          className={cn(
            'max-w-full font-semibold',
            hasLongWord(name) ? 'text-sm leading-4' : 'leading-5',
            align,
          )}
        >
          {name}
        </Text>
        <RealEventLink
          testID={fantasyTestProps.fantasyRealEventName}
          name={realEventName}
          align={align}
          onPress={openRealEvent}
        />
      </Box>
      <CompetitorLogo
        aria-hidden
        testID={fantasyTestProps.fantasyTeamIcon}
        competitorId={competitorId}
        alt={name && `${name} team logo`}
        width={28}
      />
    </Box>
  );
}
