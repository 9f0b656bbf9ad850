/*
 * Themed styles for selection rows, for cells that share a line, and for headings.
 */
import { createThemedStyles } from '@/ui/theme';

export const useRowStyles = createThemedStyles(({ colors, fonts, spacing, letterScale }) => {
  // Used by `row` and `cells` but not by `cell`, so selections side by side get one divider across
  // the whole line.
  const divider = { borderTopWidth: 1, borderTopColor: colors.dark400 };
  return {
    selection: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      paddingVertical: 6,
      paddingLeft: 12,
      paddingRight: spacing.sm,
    },
    row: divider,
    cells: { ...divider, flexDirection: 'row' },
    cell: { flex: 1, gap: spacing.xs },
    name: { ...fonts.default, flex: 1 },
    tableName: { ...fonts.bodyMedium, flex: 1, lineHeight: 16 * letterScale },
    button: { minWidth: 67 },
    heading: {
      ...fonts.bodyMedium,
      flex: 1,
      paddingVertical: spacing.sm,
      paddingHorizontal: 12,
      lineHeight: 16 * letterScale,
      fontWeight: '500',
      color: colors.gray1,
    },
  };
});
