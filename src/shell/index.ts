export { Logo } from './Logo';
export { TotalMaintenanceScreen } from './maintenance/TotalMaintenanceScreen';
