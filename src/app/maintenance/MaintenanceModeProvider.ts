import type { ReactNode } from 'react';
import type { MaintenanceModeType } from './schemas';
import { isMaintenanceActiveSelector, useMaintenanceModeStore } from './store';

interface Props {
  type: MaintenanceModeType;
  /** Shown in place of the children, which are unmounted meanwhile. */
  notice: ReactNode;
  children: ReactNode;
}

export function MaintenanceModeProvider({ type, notice, children }: Props) {
  return useMaintenanceModeStore(isMaintenanceActiveSelector(type)) ? notice : children;
}
