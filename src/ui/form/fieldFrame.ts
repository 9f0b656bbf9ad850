/*
 * Builds from the theme the size, colours, corners and border of a one-line form box.
 */
import type { ViewStyle } from 'react-native';
import { isMobile } from '@/kit/runMode';
import type { Theme } from '@/ui/theme';

const FIELD_HEIGHT = 48;

/** The box that text fields and selects share. */
export function fieldFrame(theme: Theme): ViewStyle {
  // A tight flex column may shrink `height` but not go below `minHeight`, so both are set to hold
  // the box at 48.
  return {
    height: FIELD_HEIGHT,
    minHeight: FIELD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: theme.colors.dark,
    borderColor: theme.colors.divider1,
    borderRadius: theme.radius.sm,
    borderWidth: isMobile ? 1 : 0.5,
  };
}
