import { createContext, use } from 'react';
import { Text, View, type TextProps } from 'react-native';
import { FittingText } from '@/kit/ui';
import { useTheme } from '../theme';
import { ChangeOddsArrow } from './ChangeOddsArrow';
import type { ChangeOddsType } from './oddsMark';
import { useOddsButtonStyles } from './useOddsButtonStyles';

// The price and its mark reach these by context, past the pressable frame: rendering the frame again
// would cost more than all of them together.

export const PriceContext = createContext('');
export const MarkContext = createContext<ChangeOddsType | undefined>(undefined);

const isLong = (price: string) => price.length > 4;

export function PriceText(props: TextProps) {
  const price = use(PriceContext);
  const isEnlarged = useTheme().theme.boxScale > 1;
  // Measuring whether a text fits takes time, and a price below 100.00 (10.00 if enlarged) always fits.
  const Price = price.length > (isEnlarged ? 4 : 5) ? FittingText : Text;
  return (
    <Price numberOfLines={1} {...props}>
      {price}
    </Price>
  );
}

export function MarkArrow({ isActive }: { isActive: boolean }) {
  const styles = useOddsButtonStyles();
  return (
    <ChangeOddsArrow
      changeOddsType={use(MarkContext)}
      color={isActive ? styles.textActive.color : undefined}
      style={[styles.arrow, isLong(use(PriceContext)) && styles.arrowClose]}
    />
  );
}

/** Lies on the button's border: green along the top, or red along the bottom. */
export function MarkEdge() {
  const styles = useOddsButtonStyles();
  const mark = use(MarkContext);
  return mark && <View testID="odds-edge" style={[styles.edge, styles[mark]]} />;
}
