import { useRoute } from '@react-navigation/native';
import { useUnifiedRouter } from '@/app/router';
import { MAIN_ROUTES, PATHS } from '@/app/routes';
import { loadTinyUrls } from '@/app/tinyUrl';
import { useFocusEffect } from '@/kit/focus';
import { resolveTargetRouteNames, usePathParser } from '@/session';

const SHORT_LINKS_WAIT_MS = 2000;

/**
 * Leads home. First it gives the short links a moment to arrive: on a first launch, or for a
 * campaign begun since the last one, the unknown path may well be one of them.
 */
export function NotFound() {
  const { path } = useRoute();
  const router = useUnifiedRouter();
  const parsePath = usePathParser();

  useFocusEffect(() => {
    let isWaiting = true;
    const timer = setTimeout(finish, SHORT_LINKS_WAIT_MS);
    void loadTinyUrls().then(finish);

    function stop() {
      isWaiting = false;
      clearTimeout(timer);
    }
    function finish() {
      if (!isWaiting) return;
      stop();
      router({ path: PATHS.POPULAR });
      const [root] = resolveTargetRouteNames({ path }, parsePath);
      if (root && root !== MAIN_ROUTES.NOT_FOUND) router({ path });
    }
    return stop;
  }, [path, router, parsePath]);

  return null;
}
