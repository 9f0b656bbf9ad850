import { CDN_FANTASY_URL } from '@/app/endpoints';
import { FANTASY_ROUTES } from '@/app/routes';

/** All in which the categories differ: their tiles, grid columns, lists and event pages read this. */
export const CATEGORIES = {
  CLASSICS: {
    title: 'sb_fantasy:classic',
    picture: `${CDN_FANTASY_URL}/Classic.jpg`,
    sides: 'clubs',
    listRoute: FANTASY_ROUTES.CLASSICS,
    eventRoute: FANTASY_ROUTES.CLASSICS_EVENT,
  },
  DERBY: {
    title: 'sb_fantasy:derby',
    picture: `${CDN_FANTASY_URL}/Derby.jpg`,
    sides: 'clubs',
    listRoute: FANTASY_ROUTES.DERBY,
    eventRoute: FANTASY_ROUTES.DERBY_EVENT,
  },
  PLAYERS: {
    title: 'sb_fantasy:players',
    picture: `${CDN_FANTASY_URL}/Players.jpg`,
    sides: 'players',
    listRoute: FANTASY_ROUTES.PLAYERS,
    eventRoute: FANTASY_ROUTES.PLAYERS_EVENT,
  },
} as const;

export type Category = keyof typeof CATEGORIES;

export const CATEGORY_NAMES = Object.keys(CATEGORIES) as Category[];
