/*
 * Holds the table of market types and builds the extra goal types that the settings ask for. A
 * type says which selections it has, on which lines it is offered, and how it is won or decided.
 * Small builders make the selections, mostly as tests on a final score, which pricing and settling
 * run over the possible endings. Selections without such a test get a chance function or a drawn
 * chance instead. Groups of related types pass through a helper that links them by their ids.
 */
import type { Frame, Settings } from '../../frame/frame';
import { times } from '../../frame/numbers';
import { SPORTS } from '../catalogue/sports';
import type { OfferEvent } from '../event';
import type { Match } from '../matches/match';
import { type Words, words } from '../words';
import {
  MARGIN_ZERO_TYPE,
  type MarketType,
  type Specifiers,
  OVER,
  RACE_SIZE,
  type SelectionType,
  UNDER,
} from './marketType';
import { PLAYER_MARKET_TYPES } from './playerMarketTypes';

type GoalsOf = (home: number, away: number) => number;

const HOME = '{competitor1}';
const AWAY = '{competitor2}';
const { tennis, volleyball, basketball, iceHockey, darts, eBasketball, eBasketball2 } = SPORTS;
const { virtualTennis } = SPORTS;

/**
 * Without a sportId this counts as football; the virtual football type further down copies it
 * under its own id.
 */
const RESULT: MarketType = { id: '1', name: words('1X2'), selections: threeWay() };
const TOTAL_GOALS: MarketType = {
  id: '18',
  name: words('Suma goli {total}', 'Total goals {total}'),
  selections: [
    { ...OVER, wins: (home, away, { total }) => home + away > Number(total) },
    { ...UNDER, wins: (home, away, { total }) => home + away < Number(total) },
  ],
  lines: () => times(5, (goals) => ({ total: `${goals}.5` })),
  properties: { renderingStrategy: 'totals' },
  tooltip: {
    name: 'Total goals',
    description: '<p>How many goals will fall in regular time.</p>',
  },
};

/**
 * Order matters: createMarkets keeps the order of the types it is given, and pricing takes an
 * event's first market as the main one. The winner types drop selection 2, the draw, so their ids
 * are 1 and 3.
 */
const MARKET_TYPES: MarketType[] = [
  RESULT,
  ...[
    tennis,
    volleyball,
    basketball,
    iceHockey,
    darts,
    eBasketball,
    eBasketball2,
    virtualTennis,
  ].flatMap((sport) =>
    sport.baseMarkets.map((id) => ({
      id,
      sportId: sport.id,
      name: words('Zwycięzca', 'Winner'),
      selections: threeWay().filter((selection) => selection.id !== '2'),
    })),
  ),
  TOTAL_GOALS,
  {
    id: '16',
    name: words('Handicap {hcp}'),
    selections: [
      choice(1714, words(`${HOME} ({hcp})`), (home, away, { hcp }) => home + Number(hcp) > away),
      choice(
        1715,
        words(`${AWAY} ({(0-hcp)})`),
        (home, away, { hcp }) => home + Number(hcp) < away,
      ),
    ],
    // The line is added to the home score. At -1.5 a 2:0 gives 0.5 > 0 and home wins, while 1:0
    // gives -0.5 < 0 and away wins. At 0 a draw wins neither selection.
    lines: () => ['-1.5', '0', '1.5'].map((hcp) => ({ hcp })),
    properties: { renderingStrategy: 'handicap' },
    tooltip: {
      name: 'Handicap',
      description:
        '<p>Do wyniku wybranej drużyny dodajemy <b>handicap</b>. Liczy się regulaminowy czas gry.</p>',
      example:
        'Przykład: typ z handicapem -1.5 wygrywa, gdy drużyna zwycięży co najmniej dwoma golami.',
    },
  },
  {
    id: '19',
    name: words('Dokładna liczba goli', 'Exact goals'),
    selections: goalCounts(9, (home, away) => home + away),
    properties: { renderingStrategy: 'goals' },
  },
  {
    id: '41',
    name: words('Dokładny wynik', 'Correct score'),
    selections: [
      ...times(16, exactScore),
      choice(17, words('Inny wynik', 'Any other score'), (home, away) => home > 3 || away > 3),
    ],
    properties: { renderingStrategy: 'scoreSlider' },
  },
  {
    id: '68',
    name: words('{period}. połowa - suma goli', 'Half {period} - total goals'),
    selections: [
      { ...OVER, chance: (_, specifiers) => chanceOfOverInHalf(specifiers) },
      { ...UNDER, chance: (_, specifiers) => 1 - chanceOfOverInHalf(specifiers) },
    ],
    // Four markets, two lines for each half. The order of the keys is part of the market's id, as
    // in `68#total=0.5#period=1`, so swapping them would change the ids and miss opening prices
    // stored under them.
    lines: () => ['1', '2'].flatMap((period) => ['0.5', '1.5'].map((total) => ({ total, period }))),
    // The past periods followed by the running one make a list indexed by half. A half that has
    // not begun falls back to 0:0. A half is decided once it is past, or earlier when its goals
    // exceed the line: 2:0 in the running first half settles 1.5, but 1:0 does not.
    isDecided({ pastPeriods, period: running }, { total, period }) {
      const [home, away] = [...pastPeriods, running][Number(period) - 1] ?? [0, 0];
      return pastPeriods.length >= Number(period) || home + away > Number(total);
    },
    properties: {
      renderingStrategy: 'totalsGrouped',
      groupBy: 'period',
      ...words('Suma goli w połowie', 'Total goals by half'),
    },
  },
  {
    id: '70',
    name: words('Kto strzeli pierwszego gola', 'Who scores first'),
    // These selections have no `wins`, so their chances are drawn when the event opens, and
    // `isDecided` must say when the market is settled.
    selections: (event) => named(event.competitors),
    isDecided: hasGoal,
    properties: { renderingStrategy: 'head2Head' },
  },
  {
    id: '40',
    name: words('Strzelec pierwszego gola', 'First scorer'),
    selections: (event) => named(event.players),
    isDecided: hasGoal,
    properties: { renderingStrategy: 'goalScorer' },
  },
  ...pair(
    undefined,
    teamGoals('60', HOME, 'Gospodarze', (home) => home),
    teamGoals('61', AWAY, 'Goście', (_, away) => away),
  ),
  ...pair(
    'threeWayGrouped',
    { id: '62', name: words('Handicap 0:1'), selections: threeWay(-1) },
    { id: '63', name: words('Handicap 1:0'), selections: threeWay(1) },
  ),
  ...pair(
    'groupByMarketTypeInline',
    teamTotal('64', HOME, (home) => home),
    teamTotal('65', AWAY, (_, away) => away),
  ),
  {
    id: '66',
    name: words('Różnica goli', 'Winning margin'),
    selections: [
      choice(1, words(`${HOME} o 1`, `${HOME} by 1`), (home, away) => home - away === 1),
      choice(2, words(`${HOME} o 2+`, `${HOME} by 2+`), (home, away) => home - away > 1),
      choice(3, words(`${AWAY} o 1`, `${AWAY} by 1`), (home, away) => away - home === 1),
      choice(4, words(`${AWAY} o 2+`, `${AWAY} by 2+`), (home, away) => away - home > 1),
      { ...choice(5, words('Remis', 'Draw'), (home, away) => home === away), isNoLeg: true },
    ],
    properties: { renderingStrategy: 'groupBySelectionsGrouped' },
  },
  ...PLAYER_MARKET_TYPES,
  {
    id: MARGIN_ZERO_TYPE,
    name: words('1X2 bez marży', '1X2 without margin'),
    selections: threeWay(),
    properties: { renderingStrategy: 'margin0' },
  },
  { id: '500', sportId: SPORTS.golf.id, name: words('Zwycięzca', 'Winner'), selections: runners },
  {
    id: '600',
    sportId: SPORTS.virtualDogs.id,
    name: words('Zwycięzca', 'Win'),
    selections: times(RACE_SIZE, (at) => ({
      id: String(at + 1),
      name: words(`{competitor${at + 1}}`),
    })),
  },
  // A list names a market only when its type belongs to the list's sport.
  { ...RESULT, id: '610', sportId: SPORTS.virtualFootball.id },
  { ...TOTAL_GOALS, id: '618', sportId: SPORTS.virtualFootball.id },
  { id: '700', name: words('1X2'), selections: threeWay() },
];

/** Those of every offer, and as many more as the settings ask. */
export const createMarketTypes = ({ settings }: Frame): MarketType[] => [
  ...MARKET_TYPES,
  ...goalTypeIds(settings).map((id, index) => ({
    id,
    name: words(`${index + 1}. gol`, `Goal ${index + 1}`),
    // Which side scores this goal cannot be read from a final score, so here too the chance is
    // drawn and the running score decides.
    selections: (event: OfferEvent) => named(event.competitors),
    // The index counts from 0: the type for goal 2 has index 1 and is decided as soon as the total
    // is 2.
    isDecided: ({ score }: Match) => score[0] + score[1] > index,
    properties: { renderingStrategy: 'head2Head' },
  })),
];

/**
 * The ids run upwards from 3001, one for each market the settings ask for; 3 gives 3001, 3002 and
 * 3003.
 */
export const goalTypeIds = ({ markets }: Settings) => times(markets, (index) => `${3001 + index}`);

function choice(id: number, name: Words, wins: SelectionType['wins']): SelectionType {
  return { id: String(id), name, wins };
}

/**
 * The sign is -1, 0 or 1 for home, draw and away, which is the selection's index less 1. The
 * handicap is added to the home score: with -1, a 1:0 gives 0 - 1 + 1 = 0 and the X wins.
 */
function threeWay(homeHandicap = 0) {
  return [words(HOME), words('X'), words(AWAY)].map((name, index) =>
    choice(index + 1, name, (home, away) => Math.sign(away - home - homeHandicap) === index - 1),
  );
}

/**
 * Sixteen indexes cover 0:0 to 3:3, with the home goals in steps of four. Index 6 gives 6 >> 2 = 1
 * and 6 % 4 = 2, so 1:2 under id 7. Id 17 is thereby free for any score with more than three goals
 * on one side.
 */
function exactScore(index: number) {
  const score = [index >> 2, index % 4];
  return choice(
    index + 1,
    words(score.join(':')),
    (home, away) => home === score[0] && away === score[1],
  );
}

/** More goals fall in the second half. */
function chanceOfOverInHalf({ total, period }: Specifiers) {
  // Fixed chances, so the two lines of a half always agree: over 0.5 is 0.68 in the first half and
  // 0.78 in the second, over 1.5 is 0.32 and 0.42.
  return (total === '0.5' ? 0.68 : 0.32) + (period === '2' ? 0.1 : 0);
}

/**
 * No properties here, since pair sets them.
 */
function teamGoals(id: string, team: string, side: string, goalsOf: GoalsOf): MarketType {
  return {
    id,
    name: words(`${team} - gole drużyny`, `${team} - team goals`),
    selections: goalCounts(1, goalsOf),
    tooltip: {
      name: side,
      description: `<p>Ile goli strzelą ${side.toLowerCase()} w regulaminowym czasie gry.</p>`,
    },
  };
}

function teamTotal(id: string, team: string, goalsOf: GoalsOf): MarketType {
  return {
    id,
    name: words(`${team} - suma goli drużyny {total}`, `${team} - team total {total}`),
    selections: [
      { ...OVER, wins: (home, away, { total }) => goalsOf(home, away) > Number(total) },
      { ...UNDER, wins: (home, away, { total }) => goalsOf(home, away) < Number(total) },
    ],
    // Half lines again, so a team's goals never land on the line itself.
    lines: () => ['0.5', '1.5'].map((total) => ({ total })),
  };
}

/**
 * Ids count on from `firstId`: 9 gives 9, 10 and 11. Capping at 2 sends every higher count to the
 * last choice, so 5 goals win `2+` and exactly one choice wins.
 */
function goalCounts(firstId: number, goalsOf: GoalsOf) {
  return ['0', '1', '2+'].map((name, goals) =>
    choice(
      firstId + goals,
      words(name),
      (home, away) => Math.min(goalsOf(home, away), 2) === goals,
    ),
  );
}

function named(choices: { id: string; name: string }[]) {
  return choices.map(({ id, name }) => ({ id, name: words(name) }));
}

/**
 * A runner's id is its place from 1, unlike in the who-scores-first market, which uses the
 * competitors' own ids. The order of the competitors therefore must not change while the event is
 * offered.
 */
function runners(event: OfferEvent) {
  return named(event.competitors.map(({ name }, index) => ({ id: String(index + 1), name })));
}

function hasGoal({ score }: Match) {
  return score[0] + score[1] > 0;
}

/** Market types that are shown together. */
function pair(renderingStrategy: string | undefined, ...types: MarketType[]) {
  // Each type of the group lists the ids of all, itself included, as in `64, 65`. An undefined
  // strategy adds no key.
  const groupedMarkets = types.map(({ id }) => id).join(', ');
  const properties = { groupedMarkets, ...(renderingStrategy && { renderingStrategy }) };
  // This replaces the properties of a type instead of merging them, so anything set on a type
  // before it gets here is lost.
  return types.map((type) => ({ ...type, properties }));
}
