import type { ViewStyle } from 'react-native';
import type * as Phone from './offscreen';

/** Else a browser lays out and paints the whole page for a price that nobody sees. */
export const skipWhileOffscreen: typeof Phone.skipWhileOffscreen = (expectedHeight) =>
  ({
    contentVisibility: 'auto',
    containIntrinsicHeight: `auto ${expectedHeight}px`,
  }) as ViewStyle;
