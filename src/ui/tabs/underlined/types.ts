import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TabSelectionProps } from '@/kit/tabs';

export interface TabRecord {
  id: string;
  /** A translation key or a finished text. */
  title: string;
  icon?: ComponentType<{ color?: string }>;
  /** Marks the tab as a novelty, in its top right corner. */
  badge?: boolean;
  /** The highlighted look: a yellow title, on a yellow pill when selected. */
  withTitleColor?: boolean;
  disabled?: boolean;
}

type ByState = string | { active: string; inactive: string };

/** Names the picture "/dir/path.svg" of the content server. */
export interface TabIconEntry {
  dir: ByState;
  path: ByState;
}

export interface TabLook {
  /** Off: the tabs share the width. On: each is as wide as its content, and the strip scrolls. */
  scrollEnabled?: boolean;
  activeColor?: string;
  tabStyles?: StyleProp<ViewStyle>;
  tabContainerStyles?: StyleProp<ViewStyle>;
  labelContainerStyles?: StyleProp<ViewStyle>;
  iconContainerStyles?: StyleProp<ViewStyle>;
}

export interface UnderlinedTabsProps extends TabSelectionProps, TabLook {
  tabs: readonly TabRecord[];
  /** The strip's size before it is measured. With it the indicator stands from the first frame. */
  layout?: { width: number; height: number };
  icons?: Record<string, TabIconEntry | undefined>;
  /** By tab id: what stands right of the title, such as a counter. */
  badges?: Record<string, ReactNode>;
  style?: StyleProp<ViewStyle>;
  contentContainerStyles?: StyleProp<ViewStyle>;
  indicatorStyles?: StyleProp<ViewStyle>;
  testID?: string;
}
