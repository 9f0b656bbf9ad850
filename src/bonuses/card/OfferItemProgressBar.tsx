/*
 * Draws the progress as a bar filled to the percentage, with a flag that carries the number. The
 * percentage goes straight into the styles, so it must lie within 0 to 100, as getWagering
 * ensures.
 */
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';

/** A track with a flag at the percentage. Past the middle the flag points the other way. */
export function OfferItemProgressBar({ percent, label }: { percent: number; label: string }) {
  // The flag is 30px wide; shifted by 26px, it keeps 4px over its pole.
  return (
    <Box
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      className="pt-[22px]"
    >
      <Box className="h-1 rounded-sm bg-base-300">
        <Box className="h-1 rounded-sm bg-primary" style={{ width: `${percent}%` }} />
      </Box>
      <Box className="absolute top-0 z-1 -ml-1" style={{ left: `${percent}%` }}>
        <Box className={cn('w-[30px] rounded-xs bg-primary', percent > 50 && '-ml-[26px]')}>
          <Text className="text-center text-sm leading-4 font-semibold text-black">{percent}%</Text>
        </Box>
        <Box className="h-2 w-1 bg-primary" />
      </Box>
    </Box>
  );
}
