import { listOf, parseOrReport } from '@/kit/data';
import { useWebSocket } from '@/kit/socket';
import { WEBSOCKET_MAINTENANCE_CONFIG_URL } from '../endpoints';
import { MaintenanceModesResponseSchema } from './schemas';
import { useMaintenanceModeStore } from './store';

const WS_NAME = 'MaintenanceModeWebSocket';

/** Leaves out maintenance windows of an unknown kind, which must not keep the app closed. */
const MaintenanceModes = listOf(MaintenanceModesResponseSchema.element);

/** Mount it beside `MaintenanceModeProvider`, not inside: it must live to hear of the end. */
export function MaintenanceModeSubscription() {
  useWebSocket({ webSocketName: WS_NAME, configUrl: WEBSOCKET_MAINTENANCE_CONFIG_URL, onMessage });
  return null;
}

function onMessage(message: unknown): void {
  const modes = parseOrReport(MaintenanceModes, message, WS_NAME);
  if (modes) useMaintenanceModeStore.getState().setMaintenanceModes(modes);
}
