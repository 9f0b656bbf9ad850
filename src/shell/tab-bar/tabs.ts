import {
  DASHBOARD_ROUTES,
  LIVE_SCREENS,
  MAIN_SCREENS,
  MY_BETS_SCREENS,
  PREMATCH_SCREENS,
  USER_ROUTES,
} from '@/app/routes';
import type { AnimationDocument } from '@/ui/animation';
import cardGames from '../../../assets/animations/tab-card-games.json';
import live from '../../../assets/animations/tab-live.json';
import myBets from '../../../assets/animations/tab-my-bets.json';
import popular from '../../../assets/animations/tab-popular.json';
import sports from '../../../assets/animations/tab-sports.json';

export interface Tab {
  /** Also the name of the tab's screen. */
  id: string;
  /** Translation key of the title. */
  name: string;
  icon: AnimationDocument;
  size: number;
  /** Where a press leads while the tab is shown. A tab of one screen has none. */
  firstScreen?: string;
}

const { CARD_GAMES, LIVE, POPULAR, SPORTS } = DASHBOARD_ROUTES;

/** From left to right. */
export const TAB_BAR_ROUTES = {
  SPORTS: { ...SPORTS, icon: sports, size: 20, firstScreen: PREMATCH_SCREENS.SPORTS },
  LIVE: { ...LIVE, icon: live, size: 20, firstScreen: LIVE_SCREENS.LIST },
  POPULAR: { ...POPULAR, icon: popular, size: 36, firstScreen: MAIN_SCREENS.POPULAR },
  MY_BETS: { ...USER_ROUTES.MY_BETS, icon: myBets, size: 20, firstScreen: MY_BETS_SCREENS.LIST },
  CARD_GAMES: { ...CARD_GAMES, icon: cardGames, size: 20 },
} satisfies Record<string, Tab>;
