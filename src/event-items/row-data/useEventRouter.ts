import { useUnifiedRouter } from '@/app/router';
import { useEventDataApi } from './eventDataStore';
import { unifiedEventDataEventItemRoutingSelector } from './selectors/routes';

/** Opens the row's event. The route is worked out at the press, so it costs nothing till then. */
export function useEventRouter() {
  const router = useUnifiedRouter();
  const store = useEventDataApi();
  return () => router(unifiedEventDataEventItemRoutingSelector(store.getState()));
}
