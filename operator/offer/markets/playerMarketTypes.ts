/*
 * Defines the football markets on single players: scoring at any time, and totals of shots,
 * assists, cards and passes. A player's place in the event's list gives his role, the role gives a
 * mean for the match, and a form factor hashed from his id shifts it. A Poisson distribution turns
 * the mean into chances. Nothing is drawn at random, so the several lines of one player agree with
 * each other.
 */
import { sumOf, times } from '../../frame/numbers';
import { hashOf } from '../../frame/random';
import type { OfferEvent } from '../event';
import { words } from '../words';
import { type MarketType, OVER, type Specifiers, UNDER } from './marketType';

type Role = 'keeper' | 'defender' | 'midfielder' | 'forward';

/** For each role that has the market: how many a player makes in a match, and the lines offered. */
type Lines = Partial<Record<Role, [mean: number, ...totals: number[]]>>;

/** By a player's place in his team's eleven. */
const ROLES: Role[] = [
  'keeper',
  ...times(4, (): Role => 'defender'),
  'midfielder',
  'forward',
  'midfielder',
  'midfielder',
  'forward',
  'forward',
];

/**
 * Mean goals in a match. The keeper's 0 only completes the record, as keepers are filtered out of
 * the scorer market.
 */
const GOALS = { keeper: 0, defender: 0.08, midfielder: 0.2, forward: 0.5 };

const SETTLING =
  'Liczy się regulaminowy czas gry. Jeśli zawodnik nie zagra, zakład rozliczamy po kursie 1.00.';

export const PLAYER_MARKET_TYPES: MarketType[] = [
  {
    id: '235',
    name: words('Strzeli gola w meczu', 'Scores at any time'),
    selections: (event) =>
      event.players
        .filter(({ id }) => roleOf(event, id) !== 'keeper')
        .map(({ id, name }) => ({
          id,
          name: words(name),
          // One minus the chance of no goal: a forward of form 1 gets 1 - e^-0.5, about 0.39.
          chance: () => 1 - chanceOfAtMost(0, GOALS[roleOf(event, id)] * formOf(id)),
        })),
    isOpenEnded: true,
    properties: { advancedPlayerTab: 'goals' },
    tooltip: {
      name: 'Gole',
      description: `<p>Zawodnik strzeli <b>co najmniej jednego gola</b>. Gole samobójcze się nie liczą.</p><p>${SETTLING}</p>`,
      example: 'Przykład: gol w 90+3. minucie wygrywa zakład, gol w dogrywce już nie.',
    },
  },
  playerTotal('236', 'strzały', 'shots', 'Ile strzałów, celnych i niecelnych, odda zawodnik.', {
    defender: [0.7, 0.5],
    midfielder: [1.4, 1.5],
    forward: [2.3, 0.5, 1.5, 2.5, 3.5],
  }),
  playerTotal('237', 'asysty', 'assists', 'Ile podań zawodnika zakończy się golem.', {
    defender: [0.12, 0.5],
    midfielder: [0.4, 0.5, 1.5],
    forward: [0.25, 0.5],
  }),
  playerTotal('238', 'kartki', 'cards', 'Ile kartek, żółtych i czerwonych, zobaczy zawodnik.', {
    keeper: [0.1, 0.5],
    defender: [0.35, 0.5],
    midfielder: [0.3, 0.5],
    forward: [0.18, 0.5],
  }),
  playerTotal('239', 'podania', 'passes', 'Ile podań, celnych i niecelnych, wykona zawodnik.', {
    keeper: [25, 24.5],
    defender: [45, 44.5],
    midfielder: [50, 49.5],
    forward: [30, 29.5],
  }),
];

function playerTotal(id: string, pl: string, tab: string, rule: string, lines: Lines): MarketType {
  // Under 1.5 means at most 1, hence the floor; over is the complement, so the two add up to 1.
  // The form shift is capped through the mean: at form 1.25 a mean of 50 passes becomes 50 + 8 ×
  // 0.25 = 52, while 2.3 shots become 2.875.
  function chanceOfUnder(event: OfferEvent, { player = '', total }: Specifiers) {
    const [mean = 0] = lines[roleOf(event, player)] ?? [];
    // Form adds a few passes, not a few tens.
    return chanceOfAtMost(
      Math.floor(Number(total)),
      mean + Math.min(mean, 8) * (formOf(player) - 1),
    );
  }
  return {
    id,
    name: words(`{player} - ${pl} {total}`, `{player} - ${tab} {total}`),
    selections: [
      { ...OVER, chance: (event, specifiers) => 1 - chanceOfUnder(event, specifiers) },
      { ...UNDER, chance: chanceOfUnder },
    ],
    lines: (event) =>
      event.players.flatMap(({ id: player }) => {
        // The first number is the mean and is no line. A role without an entry yields no market,
        // so keepers have none for shots.
        const [, ...totals] = lines[roleOf(event, player)] ?? [];
        return totals.map((total) => ({ player, total: String(total) }));
      }),
    properties: { advancedPlayerTab: tab },
    tooltip: { name: pl, description: `<p>${rule}</p><p>${SETTLING}</p>` },
  };
}

function roleOf({ players }: OfferEvent, playerId: string): Role {
  // The remainder lets the second team start again at the keeper, so the list must hold eleven
  // players of one team and then those of the other. An unknown id gives index -1, which finds no
  // role and falls back to midfielder.
  return ROLES[players.findIndex(({ id }) => id === playerId) % ROLES.length] ?? 'midfielder';
}

/** From 0.75 to 1.25, always the same for one player. */
function formOf(playerId: string) {
  return 0.75 + (hashOf(playerId) % 101) / 200;
}

/** Poisson's distribution. */
function chanceOfAtMost(count: number, mean: number) {
  // Each term comes from the one before, so k has to rise from 1. The first term is read before
  // the sum starts to change it. For mean 2 and count 1: 0.135 + 0.271 = 0.406.
  let term = Math.exp(-mean);
  return (
    term +
    sumOf(
      times(count, (index) => index + 1),
      (k) => (term *= mean / k),
    )
  );
}
