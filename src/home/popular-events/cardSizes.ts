import { useTheme } from '@/ui/theme';

export const CARD_GAP = 12;

/** The odds and the padding, which are as high with large text. */
const STEADY = 54;

/** A live card is the large one. The first cards are all that high, so nothing moves below them. */
export function useCardHeights() {
  const { boxScale } = useTheme().theme;
  const grow = (height: number) => STEADY + (height - STEADY) * boxScale;
  return { large: grow(154), small: grow(138) };
}
