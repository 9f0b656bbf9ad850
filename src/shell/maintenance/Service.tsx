/*
 * Draws a large gear at the bottom left and a smaller, fainter one at the top right of a box that
 * screen readers skip.
 */
import { Box } from '@/kit/ui';
import { Navigation } from '@/ui/icons';
import { Colors } from '@/ui/theme';

const Gear = Navigation.Settings.Default;

/** Two gear wheels. */
export function Service({
  width = 24,
  height = 24,
  testID,
}: {
  width?: number;
  height?: number;
  testID?: string;
}) {
  // Both gears follow the height alone: at 69 they measure 58.65 and 37.95. The width only sets
  // how far apart they lie.
  const large = height * 0.85;
  const small = height * 0.55;
  return (
    <Box aria-hidden style={{ width, height }} testID={testID}>
      <Box className="absolute bottom-0 left-0">
        <Gear width={large} height={large} color={Colors.white} />
      </Box>
      <Box className="absolute top-0 right-0 opacity-40">
        <Gear width={small} height={small} color={Colors.white} />
      </Box>
    </Box>
  );
}
