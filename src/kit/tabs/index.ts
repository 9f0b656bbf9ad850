export type { TabPlace } from './tabGeometry';
export { TAB_ANIMATION_DURATION } from './useTabSelection';
export type { TabSelectionProps } from './useTabSelection';
export { useUnderlinedTabsController } from './useUnderlinedTabsController';
