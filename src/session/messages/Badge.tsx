/*
 * Draws a small pill with a number or a short text in it. Numbers that reach the limit are cut to
 * the limit and a plus; styles given by the caller are laid over the themed ones.
 */
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { createThemedStyles } from '@/ui/theme';

export interface BadgeProps {
  label: number | string;
  /** From this number on the badge says "99+". */
  maxLabel?: number;
  style?: StyleProp<ViewStyle>;
  /** Laid over the text. */
  badgeStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * The limit itself counts as reached: with maxLabel 20, 19 reads "19" and 20 reads "20+". A string
 * skips the comparison, so "100" stays "100".
 */
export function Badge({ label, maxLabel = 99, style, badgeStyle, testID }: BadgeProps) {
  const styles = useStyles();
  return (
    <View style={[styles.pill, style]} testID={testID}>
      <Text style={[styles.text, badgeStyle]}>
        {typeof label === 'number' && label >= maxLabel ? `${maxLabel}+` : label}
      </Text>
    </View>
  );
}

/**
 * The least width equals the height, so one digit sits in a circle and a longer label stretches it
 * into a pill.
 */
const useStyles = createThemedStyles(({ colors, fonts, radius, spacing, letterScale }) => ({
  pill: {
    height: 16,
    minWidth: 16,
    paddingHorizontal: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.status.dangerous3,
  },
  text: { ...fonts.bodySmall, lineHeight: 16 * letterScale, fontWeight: '600' },
}));
