import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export const stackScreenOptions: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  presentation: 'card',
  headerShown: false,
};

/** For the tabs that open events on top of their own first screen. */
export const mixedStackScreenOptions: NativeStackNavigationOptions = {
  ...stackScreenOptions,
  animation: 'slide_from_bottom',
  animationDuration: 200,
};

/** A sheet with one stop, at full height. */
export const fullSheetScreenOptions: NativeStackNavigationOptions = {
  presentation: 'formSheet',
  sheetAllowedDetents: [1],
  sheetInitialDetentIndex: 0,
  sheetShouldOverflowTopInset: true,
};
