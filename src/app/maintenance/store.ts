import { createStore } from '@/kit/state';
import { MAINTENANCE_MODE_TYPE, type MaintenanceMode, type MaintenanceModeType } from './schemas';

interface MaintenanceState {
  maintenanceModes: MaintenanceMode[];
  /** A copy of the feature flag, which closes this app alone and names no end. */
  isMobileMaintenanceModeEnabled: boolean;
  setMaintenanceModes: (maintenanceModes: MaintenanceMode[]) => void;
  setIsMobileMaintenanceModeEnabled: (isEnabled: boolean) => void;
  resetStore: () => void;
}

const initialState = { maintenanceModes: [], isMobileMaintenanceModeEnabled: false };

export const useMaintenanceModeStore = createStore<MaintenanceState>((set) => ({
  ...initialState,
  setMaintenanceModes: (maintenanceModes) => set({ maintenanceModes }),
  setIsMobileMaintenanceModeEnabled: (isEnabled) =>
    set({ isMobileMaintenanceModeEnabled: isEnabled }),
  resetStore: () => set(initialState),
}));

const getMaintenanceModeByTypeSelector = (type: MaintenanceModeType) => (state: MaintenanceState) =>
  state.maintenanceModes.find((mode) => mode.maintenanceModeType === type);

/** In force is what the operator marks active. The dates only inform: a phone's clock may be off. */
export const maintenanceInForceSelector =
  (type: MaintenanceModeType) => (state: MaintenanceState) =>
    state.maintenanceModes.find((mode) => mode.maintenanceModeType === type && mode.active);

export const isMaintenanceActiveSelector =
  (type: MaintenanceModeType) => (state: MaintenanceState) =>
    maintenanceInForceSelector(type)(state) !== undefined ||
    (type === MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE && state.isMobileMaintenanceModeEnabled);

const getTotalMaintenanceMode = getMaintenanceModeByTypeSelector(
  MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE,
);

/** Whether a total maintenance is announced at all, in force or not. @public */
export const getIsMaintenanceActive = (state: MaintenanceState) =>
  getTotalMaintenanceMode(state) !== undefined;
