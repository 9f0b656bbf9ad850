import { Text, type TextProps } from 'react-native';
import { FittingText } from '@/kit/ui';
import { useTheme } from '../theme';

interface Props extends Omit<TextProps, 'children'> {
  children: string | undefined;
}

/** Letters of a name that shrinks at most to the usual text size; a longer one could not be read. */
const LONGEST_SHRINKING = 16;

/**
 * A name of size `sm` in a box as wide as the usual text size needs. Larger text shrinks to fit; a
 * long name keeps the usual size, and ends in dots.
 */
export function SmallName({ children, style, ...props }: Props) {
  const { boxScale, fontSizes } = useTheme().theme;
  const isLong = !!children && children.length > LONGEST_SHRINKING;
  // Measuring whether a text fits takes time, so only enlarged names are measured.
  const Name = boxScale > 1 && !isLong ? FittingText : Text;
  return (
    <Name
      numberOfLines={1}
      {...props}
      style={[style, isLong && { fontSize: fontSizes.sm / boxScale }]}
    >
      {children}
    </Name>
  );
}
