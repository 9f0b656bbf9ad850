import { AUTH_ROUTES, DASHBOARD_ROUTES, type NavigationTarget } from '@/app/routes';

export interface GameEnding {
  /** Where the player has chosen to go. Without it the game just closes. */
  next?: NavigationTarget;
  /** Where a sign-in leads that starts there. */
  afterSignIn?: NavigationTarget;
}

/** What the game's page says when a game is over. Anything else it says is not for us. */
export const GAME_ENDINGS: Record<string, GameEnding> = {
  GAME_FINISHED: {},
  DEMO_GAME_FINISHED_JOIN: { next: AUTH_ROUTES.REGISTRATION.navigate() },
  DEMO_GAME_FINISHED_LOGIN: {
    next: AUTH_ROUTES.LOGIN.navigate,
    afterSignIn: DASHBOARD_ROUTES.POPULAR.navigate,
  },
};
