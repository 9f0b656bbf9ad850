import type { ViewStyle } from 'react-native';

/** For a card of a long page. The phone paints only what it shows without being told. */
export const skipWhileOffscreen: (expectedHeight: number) => ViewStyle | undefined = () =>
  undefined;
