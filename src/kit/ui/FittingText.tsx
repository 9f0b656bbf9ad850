import { useFittingRef } from '@/platform/fittingText';
import { Text, type TextProps } from './Text';

/** One line that shrinks where it has no room. For amounts, which must never be cut. */
export function FittingText(props: TextProps) {
  return <Text ref={useFittingRef()} adjustsFontSizeToFit numberOfLines={1} {...props} />;
}
