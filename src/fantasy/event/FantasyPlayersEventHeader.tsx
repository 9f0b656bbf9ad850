import { CDN_FANTASY_URL } from '@/app/endpoints';
import { fantasyTestProps } from '@/app/testIds';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { formatName } from '@/markets';
import { Vs } from '@/ui/icons';
import { Image } from '@/ui/images';
import { Jersey } from '../pictures';
import { RealEventLink } from './RealEventLink';
import { type Side, useSide } from './useSide';

const LABELS = {
  'first-name': { box: '-left-2.5', text: 'pr-[15px]' },
  'last-name': { box: 'left-2.5', text: 'pl-[15px]' },
};

/** Two players, with their names on their jerseys. */
export function FantasyPlayersEventHeader() {
  return (
    <Box className="my-3 flex-row items-center justify-evenly">
      <Player side="home" />
      <Box className="mb-7">
        <Vs />
      </Box>
      <Player side="away" />
    </Box>
  );
}

function Player({ side }: { side: Side }) {
  const { competitorId, name, realEventName, openRealEvent } = useSide(side);
  const { firstName, lastName } = formatName(name);

  return (
    <Box className="w-37.5 shrink items-center gap-1">
      <Box className="h-30 w-[139px] items-center overflow-hidden rounded-md">
        <Image
          src={`${CDN_FANTASY_URL}/EventBg.png`}
          resizeMode="cover"
          className="absolute inset-0"
        />
        <Box className="absolute top-[15%]">
          <Jersey competitorId={competitorId} width={100} isMirrored={side === 'home'} />
        </Box>
        <Box testID={fantasyTestProps.fantasyJerseyNames} className="absolute bottom-[15px] gap-1">
          {firstName || lastName ? <Label kind="first-name" text={firstName || lastName} /> : null}
          {firstName && lastName ? <Label kind="last-name" text={lastName} /> : null}
        </Box>
        <Box className="absolute inset-x-0 bottom-0 h-[5px] bg-black/50" />
      </Box>
      <RealEventLink
        align="text-center"
        testID={fantasyTestProps.fantasyJerseyCompetitor}
        name={realEventName}
        onPress={openRealEvent}
      />
    </Box>
  );
}

function Label({ kind, text }: { kind: keyof typeof LABELS; text: string }) {
  return (
    <Box className={cn('h-6.5 w-29 justify-center', LABELS[kind].box)}>
      <Image
        testID={`${kind}-label-bg`}
        src={`${CDN_FANTASY_URL}/${kind}-label-bg.svg`}
        className="absolute inset-0"
      />
      <Text
        testID={`${kind}-label-text`}
        numberOfLines={1}
        className={cn('text-center text-md font-black uppercase italic', LABELS[kind].text)}
      >
        {text}
      </Text>
    </Box>
  );
}
