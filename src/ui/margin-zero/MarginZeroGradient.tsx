import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useTheme } from '../theme';

/** The thin bar above and below whatever is offered without a margin. */
export function MarginZeroGradient() {
  const { colors } = useTheme().theme;
  // All SVGs of a page share their ids. With a common id this bar would lose its colours when the
  // bar that defines them is hidden.
  const id = `marginZeroGradient-${useId().replace(/\W/g, '')}`;

  return (
    <Svg aria-hidden width="100%" height={2}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
          <Stop offset={0} stopColor={colors.dark} />
          <Stop offset={1} stopColor={colors.brandYellow} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
