/*
 * Builds the fixed table of competitions from sports, categories and name pools when the module
 * loads. The helpers at the end derive each id and path, and `liesUnder` later compares such a
 * path with a node of the tree. The table is made by calling these helpers above their
 * definitions, which works because function declarations are hoisted; an arrow function in a
 * `const` would fail there.
 */
import { type Words, words } from '../words';
import type { Pool } from './competitors';
import { type Sport, SPORTS } from './sports';

export type Category = { id: string; nodeId: string; icon: string; name: Words };

export type Competition = {
  id: string;
  /**
   * Unique only among its siblings: `liga` occurs under several sports, so `path` is what tells
   * nodes apart.
   */
  nodeId: string;
  /**
   * The node ids of sport, category and competition, joined by slashes.
   */
  path: string;
  name: Words;
  sport: Sport;
  category: Category;
  /**
   * The pool of names that `competitorOf` draws from for this competition.
   */
  pool: Pool;
};

/**
 * Stands above all sports and is not part of any `path`, so `liesUnder` has to treat it
 * separately.
 */
export const ROOT_PATH = 'all-sports';

const POLAND = category('31', 'polska', words('Polska', 'Poland'), 'Poland');
const ENGLAND = category('32', 'anglia', words('Anglia', 'England'), 'England');
const WORLD = category('33', 'swiat', words('Świat', 'World'));
/**
 * `liga` here is a category, while elsewhere in the table it is a competition; their different
 * depth in the path keeps them apart.
 */
const VIRTUAL_LEAGUES = category('36', 'liga', words('Liga', 'League'));
const RACES = category('37', 'wyscigi', words('Wyścigi', 'Races'));

/**
 * The virtual entries spread a built competition and then replace its id, so the 0 they pass as
 * number shows up nowhere. The new `id` must stay after the spread, or the derived one would win.
 */
export const COMPETITIONS = {
  polishFootball: competition(
    SPORTS.football,
    POLAND,
    'ekstraklasa',
    202,
    words('Ekstraklasa'),
    'polishClubs',
  ),
  polishSecondTier: competition(
    SPORTS.football,
    POLAND,
    'pierwsza_liga',
    229,
    words('I liga', 'First League'),
    'polishClubs',
  ),
  polishCup: competition(
    SPORTS.football,
    POLAND,
    'puchar',
    281,
    words('Puchar Polski', 'Polish Cup'),
    'polishClubs',
  ),
  englishFootball: competition(
    SPORTS.football,
    ENGLAND,
    'liga',
    17,
    words('Liga angielska', 'English League'),
    'englishClubs',
  ),
  englishCup: competition(
    SPORTS.football,
    ENGLAND,
    'puchar',
    19,
    words('Puchar Anglii', 'English Cup'),
    'englishClubs',
  ),
  tennis: competition(
    SPORTS.tennis,
    WORLD,
    'puchar',
    501,
    words('Puchar Świata', 'World Cup'),
    'people',
  ),
  volleyball: competition(
    SPORTS.volleyball,
    POLAND,
    'liga',
    2301,
    words('Liga siatkówki', 'Volleyball League'),
    'polishClubs',
  ),
  basketball: competition(
    SPORTS.basketball,
    POLAND,
    'liga',
    210,
    words('Liga koszykówki', 'Basketball League'),
    'polishClubs',
  ),
  iceHockey: competition(
    SPORTS.iceHockey,
    POLAND,
    'liga',
    401,
    words('Liga hokeja', 'Hockey League'),
    'polishClubs',
  ),
  darts: competition(
    SPORTS.darts,
    WORLD,
    'puchar',
    2201,
    words('Puchar Mistrzów', 'Masters Cup'),
    'people',
  ),
  golf: competition(
    SPORTS.golf,
    WORLD,
    'turniej',
    901,
    words('Wielki Turniej', 'Grand Tournament'),
    'people',
  ),
  eBasketball: eLeague(SPORTS.eBasketball, '34', 1531, words('eLiga', 'eLeague')),
  eBasketball2: eLeague(SPORTS.eBasketball2, '35', 1532, words('eLiga Pro', 'eLeague Pro')),
  virtualFootball: {
    ...competition(
      SPORTS.virtualFootball,
      VIRTUAL_LEAGUES,
      'vflm',
      0,
      words('Liga wirtualna', 'Virtual League'),
      'englishClubs',
    ),
    id: 'vflm:tournament:14149',
  },
  virtualDogs: {
    ...competition(
      SPORTS.virtualDogs,
      RACES,
      'vdk',
      0,
      words('Wyścigi chartów', 'Dog Races'),
      'dogs',
    ),
    id: 'vdk:tournament:1',
  },
  tennisLegends: {
    ...competition(
      SPORTS.virtualTennis,
      VIRTUAL_LEAGUES,
      'atp_legends_2010s',
      0,
      words('Legendy tenisa', 'Tennis legends'),
      'people',
    ),
    id: 'vto:tournament:3',
  },
};

/** Whether the competition is the node at that path or lies under it. */
export function liesUnder({ path }: Competition, node: string) {
  // The added slash makes it compare whole segments: a node ending in `/pol` doesn't cover a path
  // that goes on with `/polska`.
  return node === ROOT_PATH || path === node || path.startsWith(`${node}/`);
}

function category(id: string, nodeId: string, name: Words, icon = 'International'): Category {
  return { id, nodeId, name, icon };
}

function competition(
  sport: Sport,
  parent: Category,
  nodeId: string,
  number: number,
  name: Words,
  pool: Pool,
): Competition {
  const path = `${sport.nodeId}/${parent.nodeId}/${nodeId}`;
  // The number 202, for example, gives `op:tournament:202`. It must differ between competitions
  // that keep this id.
  return { id: `op:tournament:${number}`, nodeId, path, name, sport, category: parent, pool };
}

function eLeague(sport: Sport, categoryId: string, number: number, name: Words) {
  // The category borrows the sport's node id and name, so the path holds that node id twice before
  // `liga`. Only the category's own id is passed in.
  const parent = category(categoryId, sport.nodeId, sport.name);
  return competition(sport, parent, 'liga', number, name, 'nicknames');
}
