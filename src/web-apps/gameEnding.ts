import { AUTH_ROUTES, DASHBOARD_ROUTES, type NavigationTarget } from '@/app/routes';
import { ownValue } from '@/kit/data';
import type { PageMessage } from '@/ui/web-view';

export interface GameEnding {
  /** Where the player has chosen to go. Without it the game just closes. */
  next?: NavigationTarget;
  /** Where a sign-in leads that starts there. */
  afterSignIn?: NavigationTarget;
}

/** What the game's page says when a game is over. */
const GAME_ENDINGS: Record<string, GameEnding> = {
  GAME_FINISHED: {},
  DEMO_GAME_FINISHED_JOIN: { next: AUTH_ROUTES.REGISTRATION.navigate() },
  DEMO_GAME_FINISHED_LOGIN: {
    next: AUTH_ROUTES.LOGIN.navigate,
    afterSignIn: DASHBOARD_ROUTES.POPULAR.navigate,
  },
};

/** Anything else that the page says is not for us, and leaves only its line in the console. */
export function readGameEnding(message: PageMessage): GameEnding | undefined {
  const { event } = message;
  if (typeof event !== 'string') {
    console.warn('[Gridora] Invalid message event', message);
    return undefined;
  }
  const ending = ownValue(GAME_ENDINGS, event);
  if (!ending) console.warn('[Gridora] Unknown message', message);
  return ending;
}
