import { useFittingRef } from '@/platform/fittingText';
import { Text, type TextProps } from './Text';

/**
 * One line that shrinks where it has no room. For amounts, which must never be cut. Its box must be
 * as high as its line height: else Android shrinks it beyond reading, since nothing else gives way.
 */
export function FittingText(props: TextProps) {
  return <Text ref={useFittingRef()} adjustsFontSizeToFit numberOfLines={1} {...props} />;
}
