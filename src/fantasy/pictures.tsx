/*
 * Supplies the pictures of fantasy pages: a competitor's logo, a jersey, and a category picture
 * that fades into its ground. The first two build their address from the competitor's id and
 * derive the height from the width, so callers give one size only.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CDN_JERSEYS_URL, CDN_LOGOS_URL } from '@/app/endpoints';
import { Box } from '@/kit/ui';
import { GradientFill } from '@/ui/gradient';
import { Image, LegacyImage } from '@/ui/images';
import { themes } from '@/ui/theme';

interface SidePictureProps {
  /**
   * May be missing, and is checked before an address is built. Otherwise the file name would
   * become "undefined.svg" or "undefined.png".
   */
  competitorId?: string;
  width: number;
  priority?: 'high';
  style?: StyleProp<ViewStyle>;
}

/**
 * A jersey 100 wide is 165 high.
 */
const JERSEY_HEIGHT_PER_WIDTH = 1.65;

export function CompetitorLogo({
  competitorId,
  width,
  ...props
}: SidePictureProps & { alt?: string; testID?: string }) {
  // The passed props come first, so the address, the fallback and the square size set here cannot
  // be overridden by them.
  return (
    <LegacyImage
      {...props}
      src={competitorId ? `${CDN_LOGOS_URL}/${competitorId}.svg` : ''}
      fallback="/system/flags/International.svg"
      width={width}
      height={width}
    />
  );
}

/** The home side's is mirrored, so that the two face each other. */
export function Jersey({
  competitorId,
  width,
  isMirrored,
  priority,
  style,
}: SidePictureProps & { isMirrored?: boolean }) {
  // The caller's style comes last and wins, so a `transform` in it would replace the mirroring
  // instead of adding to it.
  return (
    <LegacyImage
      src={competitorId ? `${CDN_JERSEYS_URL}/${competitorId}.png` : ''}
      priority={priority}
      width={width}
      height={width * JERSEY_HEIGHT_PER_WIDTH}
      style={[isMirrored && styles.mirrored, style]}
    />
  );
}

/** A category's picture at the right edge of a header or a tile, fading into it towards the left. */
export function ImageGradient({ src }: { src: string }) {
  // Taken from the fantasy theme and not from the current one. The fade blends in only where the
  // header or tile has this same colour.
  const ground = themes.fantasy.colors.dark600;
  // Both ends of the gradient have the same colour and only the opacity falls to 0, so the picture
  // comes out clear at the right edge. It is hidden from screen readers as mere decoration.
  return (
    <Box aria-hidden className="absolute inset-y-0 right-0 w-[86px]">
      <Image src={src} resizeMode="cover" className="absolute inset-0" />
      <GradientFill from={ground} to={ground} toOpacity={0} towards="right" />
    </Box>
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
