/*
 * Draws a ring of equal arcs around the text "qualified/needed". Each arc is a whole circle whose
 * dash pattern leaves one piece visible, and the dash offset moves that piece to its place.
 */
import { Circle, G, Svg } from 'react-native-svg';
import { Box, Text } from '@/kit/ui';
import { Colors } from '@/ui/theme';

const RADIUS = 11;
const ROUND = 2 * Math.PI * RADIUS;
const GAP = ROUND / 45;
const UNLIT = 'rgba(255, 255, 255, 0.2)';

/** One arc for each selection that the bonus needs, lit clockwise from the top. */
export function BetSlipBoosterCircle({ qualified, needed }: { qualified: number; needed: number }) {
  // Zero needed would divide by zero below, so the ring then has one arc, while the text still
  // shows the 0.
  const count = needed || 1;
  // For three selections: 69.12 / 3 - 1.54 = 21.50. Arc 0 starts half a gap (0.77) past the top,
  // arc 1 at 23.81.
  const arc = ROUND / count - GAP;

  return (
    <Box className="size-8 items-center justify-center">
      <Box aria-hidden className="absolute inset-0">
        <Svg width={32} height={32} viewBox="0 0 24 24">
          <G transform="rotate(-90 12 12)" fill="none" strokeWidth={2}>
            {Array.from({ length: count }, (_, index) => (
              <Circle
                key={index}
                cx={12}
                cy={12}
                r={RADIUS}
                stroke={index < qualified ? Colors.brandYellow : UNLIT}
                strokeDasharray={[arc, ROUND - arc]}
                strokeDashoffset={ROUND - (arc + GAP) * index - GAP / 2}
              />
            ))}
          </G>
        </Svg>
      </Box>
      <Text className="text-sm text-muted-foreground" testID="bonusCircleText">
        <Text className="text-sm font-bold text-primary">{qualified}</Text>/{needed}
      </Text>
    </Box>
  );
}
