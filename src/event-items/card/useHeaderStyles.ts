/*
 * Builds the themed styles of a header line: the row itself, its icons with an overlapping flag
 * ring, and the title that fills the remaining width.
 */
import { createThemedStyles } from '@/ui/theme';
import { rowText } from '../rowText';

/**
 * `marginZero` sets only borders and a background, so it has to be laid over `line`, and after it,
 * to replace that background.
 */
export const useHeaderStyles = createThemedStyles((theme) => {
  const { colors, spacing, radius } = theme;
  return {
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: 28 * theme.boxScale,
      paddingHorizontal: spacing.sm,
      backgroundColor: colors.dark800,
    },
    marginZero: {
      borderWidth: 1,
      borderTopWidth: 0,
      borderColor: colors.dark,
      backgroundColor: colors.dark900,
    },
    icons: { flexDirection: 'row', alignItems: 'center' },
    flagRing: {
      marginLeft: -4,
      overflow: 'hidden',
      borderWidth: 1.5,
      borderRadius: radius.full,
      borderColor: colors.dark600,
    },
    title: { ...rowText(theme, 'md'), flex: 1, color: colors.dark100 },
    link: { textDecorationLine: 'underline' },
  };
});
