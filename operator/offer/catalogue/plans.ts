import { DAY, HOUR, SECOND } from '../../frame/clock';
import type { Settings } from '../../frame/frame';
import { times } from '../../frame/numbers';
import { cycle } from '../../frame/random';
import { goalTypeIds } from '../markets/marketTypes';
import { type Words, words } from '../words';
import { type Competition, COMPETITIONS } from './competitions';

type FantasyCategory = (typeof FANTASY_CATEGORIES)[number];

/** What an event is made from. When the event has left, its plan makes the next one. */
export type Plan = {
  kind: 'match' | 'outright' | 'fantasy' | 'virtual';
  idPrefix: string;
  number: number;
  competition: Competition;
  startsInMs: number;
  /** Is under way when the operator starts, by that many steps. */
  headStart?: number;
  /** How many run; two if absent. */
  runners?: number;
  name?: Words;
  /** The sport's usual ones if absent. */
  marketTypes?: string[];
  hasPlayers?: boolean;
  hasStream?: boolean;
  edge?: number;
  /** By the market's id without the event's. */
  openingPrices?: Record<string, number[]>;
  popularRank?: number;
  fantasyCategory?: FantasyCategory;
  /** The plans of the real matches that a fantasy event's sides are taken from. They stand before it. */
  sourcePlans?: number[];
  round?: { id: string; name: string };
};

export const FANTASY_CATEGORIES = ['CLASSICS', 'DERBY', 'PLAYERS'] as const;
/** The two matches that the home page's first tips are about. */
export const SHOWCASE = 1001;
export const SECOND_LEG = 1002;
export const FOOTBALL_MARKETS = ['1', '18', '16', '19', '64', '65'];

const { polishFootball, englishFootball, tennis, volleyball, basketball, iceHockey, darts } =
  COMPETITIONS;
const { golf, eBasketball, eBasketball2, polishSecondTier, polishCup, englishCup } = COMPETITIONS;
const ROTATION = [
  englishFootball,
  tennis,
  volleyball,
  basketball,
  iceHockey,
  darts,
  polishFootball,
  eBasketball,
  eBasketball2,
];
const POPULAR = [SHOWCASE, 2001, 2002, SECOND_LEG, 2003, 2004, 1003, 2005, 1004, 2006, 1005, 1006];

const STANDING_PLANS: Plan[] = [
  {
    ...match(SHOWCASE, polishFootball, 2 * HOUR),
    marketTypes: [
      ...FOOTBALL_MARKETS,
      ...'41 68 70 40 60 61 62 63 66 235 236 237 238 239 901'.split(' '),
    ],
    hasPlayers: true,
    edge: 0.25,
    openingPrices: { '1': [2.1, 3.3, 3.5], '18#total=2.5': [1.9, 1.9] },
  },
  {
    ...match(SECOND_LEG, polishFootball, 3 * HOUR),
    marketTypes: [...FOOTBALL_MARKETS, '901'],
    edge: 0.35,
    openingPrices: { '1': [1.9, 3.5, 4] },
  },
  ...times(18, (i) => match(1003 + i, cycle(ROTATION, i), (4 + (i * (i + 2)) / 2) * HOUR)),
  { ...live(2001, polishFootball, 30), hasStream: true },
  live(2002, tennis, 75),
  live(2003, basketball, 15),
  live(2004, volleyball, 62),
  live(2005, iceHockey, 27),
  live(2006, darts, 64),
  live(3001, eBasketball, 5),
  live(3002, eBasketball2, 19),
  outright(
    'season',
    4001,
    polishFootball,
    words('Ekstraklasa - zwycięzca', 'Ekstraklasa - winner'),
  ),
  outright(
    'simple_tournament',
    4002,
    golf,
    words('Wielki Turniej - zwycięzca', 'Grand Tournament - winner'),
  ),
  ...times(9, (i) =>
    match(1021 + i, cycle([polishSecondTier, polishCup, englishCup], i), (26 + 5 * i) * HOUR),
  ),
  outright('season', 4003, eBasketball, words('eLiga - zwycięzca', 'eLeague - winner')),
  fantasy(5001, 'CLASSICS', polishFootball, 2 * HOUR, [SHOWCASE, SECOND_LEG]),
  fantasy(5002, 'DERBY', polishFootball, 2 * HOUR, [SECOND_LEG, SHOWCASE]),
  fantasy(5003, 'PLAYERS', polishFootball, 2 * HOUR, [SHOWCASE, SECOND_LEG]),
  fantasy(5004, 'CLASSICS', englishFootball, 4 * HOUR, [1003, 1012]),
  fantasy(5005, 'DERBY', englishFootball, 4 * HOUR, [1023, 1003]),
  fantasy(5006, 'PLAYERS', englishFootball, 4 * HOUR, [1003, 1026]),
  fantasy(5007, 'CLASSICS', polishCup, 28 * HOUR, [1022, 1009]),
  fantasy(5008, 'DERBY', polishSecondTier, 26 * HOUR, [1021, 1024]),
  // It has no base market, so its card leads to its page in place of showing odds.
  { ...fantasy(5009, 'PLAYERS', polishCup, 31 * HOUR, [1022, 1025]), marketTypes: ['700'] },
];

/** The standing events, then as many more as the settings ask beyond those already on offer. */
export function plansFor(settings: Settings, alreadyOnOffer: number): Plan[] {
  const { events, popular } = settings;
  const standingMatches = STANDING_PLANS.filter((plan) => plan.kind === 'match').length;
  const missing = Math.max(
    events - alreadyOnOffer - STANDING_PLANS.length,
    popular - standingMatches,
    0,
  );
  const standing = STANDING_PLANS.map((plan) =>
    plan.number === SHOWCASE
      ? { ...plan, marketTypes: [...(plan.marketTypes ?? []), ...goalTypeIds(settings)] }
      : plan,
  );
  let lastRank = POPULAR.length;
  return [...standing, ...times(missing, filler), ...times(settings.live, liveFootball)].map(
    (plan) => {
      if (POPULAR.includes(plan.number))
        return { ...plan, popularRank: POPULAR.indexOf(plan.number) + 1 };
      return plan.kind === 'match' && lastRank < popular
        ? { ...plan, popularRank: ++lastRank }
        : plan;
    },
  );
}

/** One in ten is live. */
function filler(index: number) {
  const number = 10_001 + index;
  const competition = cycle(ROTATION, index);
  return index % 10 === 0
    ? live(number, competition, index % 31)
    : match(number, competition, (2 + ((index * 37) % 660) / 4) * HOUR);
}

function liveFootball(index: number) {
  const competitions = [englishFootball, polishFootball, englishCup, polishSecondTier, polishCup];
  return live(70_001 + index, cycle(competitions, index), 1 + ((index * 17) % 80));
}

function match(number: number, competition: Competition, startsInMs: number): Plan {
  const source = competition.sport.icon === 'esport' ? 'BROD' : 'of';
  return { kind: 'match', idPrefix: `${source}#op:match:`, number, competition, startsInMs };
}

/** Its successors start soon, so that there is always something live. */
function live(number: number, competition: Competition, headStart: number): Plan {
  return { ...match(number, competition, 30 * SECOND), headStart };
}

function fantasy(
  number: number,
  fantasyCategory: FantasyCategory,
  competition: Competition,
  startsInMs: number,
  sourcePlans: number[],
): Plan {
  return {
    ...match(number, competition, startsInMs),
    kind: 'fantasy',
    idPrefix: 'fa#op:match:',
    marketTypes: ['1', '18', '16'],
    fantasyCategory,
    sourcePlans,
  };
}

function outright(kind: string, number: number, competition: Competition, name: Words): Plan {
  return {
    ...match(number, competition, 90 * DAY),
    kind: 'outright',
    idPrefix: `of#op:${kind}:`,
    runners: 12,
    name,
    marketTypes: ['500'],
  };
}
