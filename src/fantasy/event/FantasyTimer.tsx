import { memo } from 'react';
import { CDN_FANTASY_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { fantasyTestProps as testIds } from '@/app/testIds';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Image } from '@/ui/images';
import { Colors } from '@/ui/theme';
import { splitCountdown } from './countdown';
import { useSecondsToStart } from './useSecondsToStart';

const UNITS = {
  hours: {
    label: 'sb_fantasy:hours',
    valueID: testIds.fantasyTimerHours,
    labelID: testIds.fantasyTimerHoursText,
  },
  minutes: {
    label: 'sb_fantasy:minutes',
    valueID: testIds.fantasyTimerMinutes,
    labelID: testIds.fantasyTimerMinutesText,
  },
  seconds: {
    label: 'sb_fantasy:seconds',
    valueID: testIds.fantasyTimerSeconds,
    labelID: testIds.fantasyTimerSecondsText,
  },
  lastSeconds: {
    label: 'sb_fantasy:seconds',
    valueID: testIds.fantasyTimer,
    labelID: 'fantasy-timer-text',
  },
};

/** How long bets are still taken. */
export function FantasyTimerComponent() {
  const { t } = useRazoruzuTranslation();

  return (
    <Box
      testID={testIds.fantasyTimerComponent}
      className="mb-3 flex-row items-center justify-center gap-3 px-4 py-2"
    >
      <Image src={`${CDN_FANTASY_URL}/Timer.png`} resizeMode="cover" className="absolute inset-0" />
      <Text testID={testIds.fantasyTimerTitle} className="shrink text-xl font-bold italic">
        {t('sb_fantasy:betAgainTime')}
      </Text>
      <FantasyTimer />
    </Box>
  );
}

/** The tick is this component's own, so that it renders nothing else. */
function FantasyTimer() {
  const { isLastMinute, hours, minutes, seconds } = splitCountdown(useSecondsToStart());

  return (
    <Box
      role="timer"
      testID={testIds.fantasyTimer}
      className="min-h-11 min-w-35 flex-row justify-evenly gap-1 rounded-md border bg-black/80 px-1 py-0.5"
      style={{ borderColor: isLastMinute ? Colors.status.dangerous3 : Colors.brandYellow }}
    >
      {isLastMinute ? (
        <FantasyTimerElement unit="lastSeconds" value={seconds} />
      ) : (
        <>
          <FantasyTimerElement unit="hours" value={hours} />
          <FantasyTimerSeparator />
          <FantasyTimerElement unit="minutes" value={minutes} />
          <FantasyTimerSeparator />
          <FantasyTimerElement unit="seconds" value={seconds} />
        </>
      )}
    </Box>
  );
}

interface ElementProps {
  unit: keyof typeof UNITS;
  value: number;
}

const FantasyTimerElement = memo(function FantasyTimerElement({ unit, value }: ElementProps) {
  const { t } = useRazoruzuTranslation();
  const { label, valueID, labelID } = UNITS[unit];
  const isWarning = unit === 'lastSeconds';

  return (
    // A fixed width: digits differ in theirs, and the row would shake at each tick.
    <Box className="min-w-8 items-center">
      <Text
        testID={valueID}
        className={cn('leading-6 font-black', isWarning ? 'text-3xl' : 'text-xl')}
        style={isWarning && { color: Colors.status.dangerous3 }}
      >
        {isWarning ? value : String(value).padStart(2, '0')}
      </Text>
      <Text testID={labelID} className="text-sm leading-3 text-muted-foreground">
        {t(label)}
      </Text>
    </Box>
  );
});

const FantasyTimerSeparator = memo(function FantasyTimerSeparator() {
  const { t } = useRazoruzuTranslation();
  return (
    <Text testID={testIds.fantasyTimerSeparator} className="text-xl leading-6 font-black">
      {t('sb_fantasy:separator')}
    </Text>
  );
});
