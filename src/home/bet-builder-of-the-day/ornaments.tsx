import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box, Text } from '@/kit/ui';
import { GradientFill } from '@/ui/gradient';
import { BetBuilderWithoutBg } from '@/ui/icons';
import { Colors } from '@/ui/theme';

const OUTLINE = { x: 0.5, y: 0.5, width: 283, height: 39, rx: 4, fill: 'none' };

/** They light the lower left and the upper right of the border. */
const GLINTS = [
  { x1: 82.8333, y1: 31.4, x2: 66.7918, y2: 68.7141 },
  { x1: 215.367, y1: 11.8, x2: 222.57, y2: -15.9477 },
];

/** "BB", hanging from the card's top edge. */
export function BetBuilderOfTheDayBadge() {
  return (
    <Box testID="bbotd-header-badge" className="absolute inset-x-0 top-0 items-center">
      <Box
        testID="bbotd-badge"
        className="h-3 w-10 flex-row items-center justify-center gap-0.5 overflow-hidden rounded-b-sm bg-primary"
      >
        <GradientFill from={Colors.brandYellow} to={Colors.lightYellow} towards="right" />
        <Box>
          <BetBuilderWithoutBg width={9} height={9} color={Colors.dark} />
        </Box>
        <Text className="text-sm leading-3 font-extrabold text-black">BB</Text>
      </Box>
    </Box>
  );
}

/** Lies over the button, and lets its presses through. */
export function BetBuilderOfTheDayOddsGradientBorder() {
  // All SVGs of a page share their ids. With a common id this one would lose its colours when the
  // one that defines them is hidden.
  const id = `builderGlint-${useId().replace(/\W/g, '')}-`;
  return (
    <Box className="absolute inset-0" style={{ pointerEvents: 'none' }}>
      <Svg aria-hidden width="100%" height={40} viewBox="0 0 284 40" preserveAspectRatio="none">
        <Defs>
          {GLINTS.map((line, index) => (
            <LinearGradient key={index} id={id + index} gradientUnits="userSpaceOnUse" {...line}>
              <Stop offset={0} stopColor={Colors.brandYellow} stopOpacity={0} />
              <Stop offset={1} stopColor={Colors.lightYellow} />
            </LinearGradient>
          ))}
        </Defs>
        <Rect {...OUTLINE} stroke={Colors.divider2} />
        {GLINTS.map((_, index) => (
          <Rect key={index} {...OUTLINE} stroke={`url(#${id}${index})`} />
        ))}
      </Svg>
    </Box>
  );
}
