import { createContext, use } from 'react';
import { Text, View, type TextProps } from 'react-native';
import { fitFigure } from '@/platform/figureRoom';
import { useTheme } from '../theme';
import { ChangeOddsArrow } from './ChangeOddsArrow';
import type { ChangeOddsType } from './oddsMark';
import { ARROW_ROOM, useOddsButtonStyles } from './useOddsButtonStyles';

// The price and its mark reach these by context, past the pressable frame: rendering the frame again
// would cost more than all of them together.

export const PriceContext = createContext('');
export const MarkContext = createContext<ChangeOddsType | undefined>(undefined);

/** The price, and whether a narrow button may have no room for it. */
function usePrice() {
  const price = use(PriceContext);
  const isEnlarged = useTheme().theme.boxScale > 1;
  return { price, isWide: isEnlarged || price.length > 4 };
}

export function PriceText({ style, ...props }: TextProps) {
  const styles = useOddsButtonStyles();
  const { fontSizes } = useTheme().theme;
  const { price, isWide } = usePrice();
  return (
    <Text
      numberOfLines={1}
      // Not for all: Android tries several sizes, and may end below the full one where that has room.
      adjustsFontSizeToFit={isWide}
      {...props}
      style={[
        styles.price,
        isWide && [styles.priceWide, fitFigure(price, fontSizes.md, 2 * ARROW_ROOM)],
        style,
      ]}
    >
      {price}
    </Text>
  );
}

export function MarkArrow({ isActive }: { isActive: boolean }) {
  const styles = useOddsButtonStyles();
  const { isWide } = usePrice();
  return (
    <ChangeOddsArrow
      changeOddsType={use(MarkContext)}
      color={isActive ? styles.textActive.color : undefined}
      style={[styles.arrow, isWide && styles.arrowOfWide]}
    />
  );
}

/** Lies on the button's border: green along the top, or red along the bottom. */
export function MarkEdge() {
  const styles = useOddsButtonStyles();
  const mark = use(MarkContext);
  return mark && <View testID="odds-edge" style={[styles.edge, styles[mark]]} />;
}
