export { Logo } from './Logo';
export { TotalMaintenanceScreen } from './maintenance/TotalMaintenanceScreen';
export { LaunchScreen } from './launch/LaunchScreen';
