export { MaintenanceModeProvider } from './MaintenanceModeProvider';
export { MaintenanceModeSubscription } from './MaintenanceModeSubscription';
export { MAINTENANCE_MODE_TYPE } from './schemas';
export {
  isMaintenanceActiveSelector,
  maintenanceInForceSelector,
  useMaintenanceModeStore,
} from './store';
