/*
 * Keeps virtual matches and races coming by timers on the frame's clock. Each race, when it
 * starts, opens a later one, and each season opens its successor shortly before it ends, so both
 * chains run on by themselves. Events are opened through the shared life; a league also keeps its
 * current season and signals when the season or its rounds change.
 */
import { MINUTE, SECOND } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { times } from '../frame/numbers';
import { createSignal } from '../frame/signal';
import { type Competition, COMPETITIONS } from './catalogue/competitions';
import { createLife } from './life';
import { RACE_SIZE } from './markets/marketType';
import { words } from './words';

export type Season = { number: number; startMs: number; endMs: number; rounds: Round[] };
type Round = { id: string; name: string; startMs: number; endMs: number };
type League = { competition: Competition; idPrefix: string; firstNumber: number };

/**
 * The number ranges start apart: football at 6001, races at 7001, tennis at 8001.
 */
const LEAGUES: League[] = [
  { competition: COMPETITIONS.virtualFootball, idPrefix: 'vf#op:match:', firstNumber: 6001 },
  { competition: COMPETITIONS.tennisLegends, idPrefix: 'vt#op:match:', firstNumber: 8001 },
];

const FIRST_START_MS = MINUTE;
const ROUND_MS = 3 * MINUTE;
const ROUND_BREAK_MS = 90 * SECOND;
const ROUNDS = 10;
const MATCHES_A_ROUND = 4;
const RACE_EVERY_MS = 2 * MINUTE;
const RACES_AHEAD = 5;

/** The timetable of the virtual leagues and dog races. */
export function createVirtuals(frame: Frame) {
  const { clock } = frame;
  const life = frame.shared(createLife);
  let races = 0;

  function openRace(startsInMs: number) {
    races++;
    life.open({
      kind: 'virtual',
      idPrefix: 'vd#op:match:',
      number: 7000 + races,
      competition: COMPETITIONS.virtualDogs,
      startsInMs,
      runners: RACE_SIZE,
      name: words(`Gonitwa ${races}`, `Race ${races}`),
    });
    // The first five races start after 1, 3, 5, 7 and 9 minutes. When the first starts, it opens
    // one 10 minutes ahead, at minute 11, so the two-minute rhythm holds and five stay ahead.
    clock.after(startsInMs, () => openRace(RACES_AHEAD * RACE_EVERY_MS));
  }

  const leagues = LEAGUES.map((league) => createLeague(frame, league));
  for (let i = 0; i < RACES_AHEAD; i++) openRace(FIRST_START_MS + i * RACE_EVERY_MS);
  return {
    /** None for races. */
    leagueAt: (path: string) => leagues.find(({ competition }) => competition.path === path),
  };
}

function createLeague(frame: Frame, { competition, idPrefix, firstNumber }: League) {
  const { clock } = frame;
  const life = frame.shared(createLife);
  const seasonChanges = createSignal<'season-replaced' | 'rounds-changed'>();
  let matches = 0;

  function openSeason(number: number, startMs: number): Season {
    const endMs = startMs + ROUNDS * ROUND_MS;
    // Round ids run on across seasons while names start again: the first round of season 2 is r11,
    // named 1.
    const rounds = times(ROUNDS, (index) => ({
      id: `r${(number - 1) * ROUNDS + index + 1}`,
      name: String(index + 1),
      startMs: startMs + index * ROUND_MS,
      endMs: startMs + (index + 1) * ROUND_MS,
    }));
    rounds.forEach(openRound);
    // The next season is opened 90 seconds before this one ends, 28.5 minutes after its start, but
    // begins exactly at endMs. The clock takes a delay, hence the subtraction of now.
    clock.after(endMs - ROUND_BREAK_MS - clock.now(), () => {
      season = openSeason(number + 1, endMs);
      seasonChanges.emit('season-replaced');
    });
    return { number, startMs, endMs, rounds };
  }

  function openRound(round: Round) {
    const startsInMs = round.startMs - clock.now();
    for (let i = 0; i < MATCHES_A_ROUND; i++) {
      const number = firstNumber + matches++;
      life.open({ kind: 'virtual', idPrefix, number, competition, startsInMs, round });
    }
    clock.after(startsInMs, () => seasonChanges.emit('rounds-changed'));
    // A round that has been played leaves its season, whose first round is thus always on offer.
    clock.after(startsInMs + ROUND_MS - ROUND_BREAK_MS, () => {
      // The last round comes due at the same moment as the new season. If it is still alone in the
      // old one it stays, so rounds is not left empty; if the season has already changed, the
      // first test stops it from removing a round of the new one.
      if (season.rounds[0] !== round || season.rounds.length === 1) return;
      season.rounds.shift();
      seasonChanges.emit('rounds-changed');
    });
  }

  let season = openSeason(1, clock.now() + FIRST_START_MS);
  // The season is handed out through a function because the variable is replaced; a plain value
  // would stay at the first season.
  return { competition, season: () => season, onSeasonChange: seasonChanges.listen };
}
