import { createThemedStyles } from '@/ui/theme';

/** The type of a bet card. A sheet, not class names: a list has hundreds of these texts. */
export const useCardText = createThemedStyles(({ colors, fonts, fontSizes, letterScale }) => {
  const plain = { ...fonts.bodyMedium, lineHeight: 16 * letterScale };
  return {
    plain,
    muted: { ...plain, color: colors.dark100 },
    small: { ...plain, fontSize: fontSizes.sm, color: colors.dark100 },
    strong: { ...plain, fontWeight: '700' },
    large: { fontSize: fontSizes.lg, lineHeight: 20 * letterScale },
    currency: { fontSize: fontSizes.sm, fontWeight: '400' },
    onYellow: { ...plain, fontSize: fontSizes.sm, fontWeight: '700', color: colors.dark800 },
  };
});
