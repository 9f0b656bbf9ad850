import type { ViewStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/** The box that the text, amount and count inputs share. */
export function inputBox({ colors, radius }: Theme): ViewStyle {
  return {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: 0,
    backgroundColor: colors.dark,
    borderColor: colors.divider1,
    borderRadius: radius.sm,
    borderWidth: 0.5,
  };
}
