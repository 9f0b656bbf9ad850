import type { Random } from '../../frame/random';
import type { Words } from '../words';

/** Home is 0, away is 1. */
export type Side = 0 | 1;
export type Score = [number, number];

export type Match = {
  /** Goals, points or sets. */
  score: Score;
  period: Score;
  pastPeriods: Score[];
  /** Within the game of tennis or the leg of darts. */
  points: Score;
  server: Side;
  minute: number;
  breakStepsLeft: number;
  corners: Score;
  yellowCards: Score;
  isOver: boolean;
};

/** One way in which a match can end. */
export type Ending = { home: number; away: number; chance: number };

/** What a sport shows beside its score. */
export type Facts = {
  status: number;
  description: Words;
  details: Record<string, number | boolean | { home: number; away: number }>;
  clock?: { minute: number; minutesLeftInPeriod?: number };
  game?: Score;
  leg?: Score;
  regularPeriods?: number;
};

/** `edge` is how much better the home side is, from -1 to 1. */
export type Rules = {
  stepMs: number;
  usualSteps: number;
  /** Plays one step, and says whether something happened that stops the betting. */
  play(match: Match, edge: number, random: Random): boolean;
  forecast(match: Match, edge: number): Ending[];
  facts(match: Match): Facts;
};

export const SIDES: Side[] = [0, 1];

export function newMatch(): Match {
  return {
    score: [0, 0],
    period: [0, 0],
    pastPeriods: [],
    points: [0, 0],
    server: 0,
    minute: 0,
    breakStepsLeft: 0,
    corners: [0, 0],
    yellowCards: [0, 0],
    isOver: false,
  };
}

export function opponentOf(side: Side): Side {
  return side === 0 ? 1 : 0;
}

export function leadOf([home, away]: Score) {
  return home - away;
}

export function startPeriod(match: Match) {
  match.pastPeriods.push(match.period);
  match.period = [0, 0];
}

/** An advantage of any size as a chance that is never quite 0 or 1. */
export function chanceOf(advantage: number) {
  return 0.005 + 0.99 / (1 + Math.exp(-advantage));
}

export function winnerForecast(homeChance: number): Ending[] {
  return [
    { home: 1, away: 0, chance: homeChance },
    { home: 0, away: 1, chance: 1 - homeChance },
  ];
}
