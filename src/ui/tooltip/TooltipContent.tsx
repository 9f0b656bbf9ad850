import { View, type ViewProps } from 'react-native';
import { useTheme } from '@/ui/theme';

/** The column that holds the explanation of a market in a modal. */
export function TooltipContent({ style, ...props }: ViewProps) {
  const { spacing } = useTheme().theme;
  return <View {...props} style={[{ flexGrow: 1, gap: spacing.md }, style]} />;
}
