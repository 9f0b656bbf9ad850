export { DrawerLayout } from './drawer/DrawerLayout';
export { TotalMaintenanceScreen } from './maintenance/TotalMaintenanceScreen';
export { LaunchScreen } from './launch/LaunchScreen';
export { BottomPanel } from './tab-bar/BottomPanel';
export { createSlideTransitionLayout } from './tab-bar/slideTransition';
export { TopBar } from './top-bar/TopBar';
