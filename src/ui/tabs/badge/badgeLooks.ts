/*
 * Holds the measures and colours of the pills. `SIZE_LOOKS` gives padding, type and height by
 * size, `variantLook` picks the colours, and `reachOf` turns a height into extra touch room. The
 * strip uses the heights for its skeletons, and the reach so that its scroll view does not cut off
 * touches.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE } from '@/kit/ui';
import type { ThemeColors } from '@/ui/theme';

export const BadgeSize = { SM: 'sm', MD: 'md', LG: 'lg', XL: 'xl', XXL: 'xxl' } as const;
export type BadgeSize = (typeof BadgeSize)[keyof typeof BadgeSize];

export const BadgeVariant = { FILLED: 'filled', OUTLINED: 'outlined' } as const;
export type BadgeVariant = (typeof BadgeVariant)[keyof typeof BadgeVariant];

interface SizeLook {
  padding: ViewStyle;
  /** At the usual text size. */
  font: { size: number; line: number; weight?: TextStyle['fontWeight'] };
  /**
   * The pill is not set to this height but grows from its padding and line, so a change there must
   * be repeated here. A filled `md` is 20 + 2 × 3 = 26.
   */
  height: Record<BadgeVariant, number>;
}

// A line is higher than its type, or the phone cuts off the marks of "Ś" and "ą".
export const SIZE_LOOKS: Record<BadgeSize, SizeLook> = {
  sm: {
    padding: { paddingVertical: 1, paddingHorizontal: 7 },
    font: { size: 12, line: 20 },
    height: { filled: 22, outlined: 24 },
  },
  md: {
    padding: { paddingVertical: 3, paddingHorizontal: 17 },
    font: { size: 14, line: 20 },
    height: { filled: 26, outlined: 28 },
  },
  lg: {
    padding: { paddingVertical: 7, paddingHorizontal: 8 },
    font: { size: 14, line: 20, weight: '500' },
    height: { filled: 34, outlined: 36 },
  },
  xl: {
    padding: { paddingVertical: 10, paddingHorizontal: 16 },
    font: { size: 12, line: 16, weight: '500' },
    height: { filled: 36, outlined: 38 },
  },
  xxl: {
    padding: { paddingVertical: 12, paddingHorizontal: 16 },
    font: { size: 12, line: 16, weight: '500' },
    height: { filled: 40, outlined: 40 },
  },
};

/** How far above and below a low pill a finger still hits it. */
export const reachOf = (size: BadgeSize) => (MIN_TOUCH_SIZE - SIZE_LOOKS[size].height.filled) / 2;

/**
 * `color` goes to the title and the addons, `box` to the view around them.
 */
export function variantLook(variant: BadgeVariant, isActive: boolean, colors: ThemeColors) {
  if (variant === BadgeVariant.FILLED) {
    return {
      color: isActive ? colors.dark800 : colors.dark100,
      box: { backgroundColor: isActive ? colors.brandYellow : colors.dark600 },
    };
  }
  // The border is there in both states and only changes colour, so a selection does not resize the
  // pill.
  return {
    color: isActive ? colors.white : colors.dark100,
    box: {
      backgroundColor: colors.dark400,
      borderWidth: 1,
      borderColor: isActive ? colors.brandYellow : colors.divider1,
    },
  };
}
