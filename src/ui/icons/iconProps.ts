import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IconProps {
  width?: number;
  height?: number;
  color?: string;
  /** Overrides `color` for the outline alone. */
  stroke?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export type IconComponent = ComponentType<IconProps>;

export const ICON_SIZE = 24;

/** The colours in which the artwork is drawn when the caller names none. */
export const INK = {
  white: '#FFFFFF',
  navy: '#011420',
  muted: '#93B1C5',
  yellow: '#FFBA00',
  green: '#30CB49',
  orange: '#FA7311',
  red: '#FF2828',
};
