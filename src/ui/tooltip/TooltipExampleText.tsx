/*
 * Renders italic text in the theme's default font, with the caller's style applied last so that it
 * wins.
 */
import { Text, type TextProps } from 'react-native';
import { createThemedStyles } from '@/ui/theme';

/** The example under a market's description. */
export function TooltipExampleText({ style, ...props }: TextProps) {
  const styles = useStyles();
  return <Text {...props} style={[styles.example, style]} />;
}

/**
 * The appended CC is an alpha of 204/255, or 80%, which needs `gray1` to be a six-digit hex
 * colour.
 */
const useStyles = createThemedStyles(({ colors, fonts, letterScale }) => ({
  example: {
    ...fonts.default,
    fontStyle: 'italic',
    lineHeight: 22 * letterScale,
    color: `${colors.gray1}CC`,
  },
}));
