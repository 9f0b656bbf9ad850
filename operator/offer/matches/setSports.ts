/*
 * Simulates the sports that are won by sets. Each sport supplies a play that moves one rally or
 * visit and names the side that has just taken the set, if any. setRules wraps it into full Rules:
 * it counts sets, opens the next period or ends the match, and forecasts the winner. The match
 * object carries all state between steps, so a sport's play must reset its points itself when a
 * game or leg is won.
 */
import { SECOND } from '../../frame/clock';
import type { Random } from '../../frame/random';
import { words } from '../words';
import {
  chanceOf,
  type Facts,
  leadOf,
  type Match,
  opponentOf,
  type Rules,
  type Score,
  type Side,
  startPeriod,
  winnerForecast,
} from './match';

type SetSport = Pick<Rules, 'stepMs' | 'usualSteps'> & {
  setsToWin: number;
  /** What one game, point or leg of lead is worth for the set. */
  leadWeight: number;
  /** Plays one rally or visit, and returns who has won the set with it. */
  play(match: Match, edge: number, random: Random): Side | undefined;
  facts(match: Match): Pick<Facts, 'details' | 'game' | 'leg'>;
};

/** 50 stands for the advantage. */
const TENNIS_CALLS = [0, 15, 30, 40, 50];
const DARTS_START = 501;

export const tennis = setRules({
  stepMs: 6 * SECOND,
  usualSteps: 150,
  setsToWin: 2,
  leadWeight: 0.55,
  play(match, edge, random) {
    // The server gains 0.12: with an edge of 0.2 and home serving, home wins the point with a
    // chance of 0.5 + 0.008 + 0.12 = 0.628.
    const side = rallyWinner(edge, match.server === 0 ? 0.12 : -0.12, random);
    // Read before anything is counted, because winning the tie-break makes the period 7-6 and
    // isTieBreak would then say no.
    const wasTieBreak = isTieBreak(match);
    match.points[side]++;
    if (!hasWon(match.points, side, wasTieBreak ? 7 : 4)) {
      // Advantage lost: 4-4 goes back to 3-3, which keeps the points of a normal game within the
      // indexes of TENNIS_CALLS.
      if (!wasTieBreak && Math.min(...match.points) === 4) match.points = [3, 3];
      // The lead is odd exactly when the number of points played is odd, so serve changes after
      // points 1, 3, 5 and so on.
      if (wasTieBreak && leadOf(match.points) % 2 !== 0) match.server = opponentOf(match.server);
      return undefined;
    }
    match.points = [0, 0];
    match.period[side]++;
    match.server = opponentOf(match.server);
    // A tie-break ends 7-6, a lead of one that hasWon would refuse. Otherwise 6-4 and 7-5 finish
    // the set, and 6-5 goes on.
    return wasTieBreak || hasWon(match.period, side, 6) ? side : undefined;
  },
  facts(match) {
    const call = (points: number) => (isTieBreak(match) ? points : (TENNIS_CALLS[points] ?? 0));
    return {
      details: { server: match.server + 1, isTieBreak: isTieBreak(match) },
      game: [call(match.points[0]), call(match.points[1])],
    };
  },
});

/** Over within a virtual round. */
export const virtualTennis: Rules = { ...tennis, stepMs: 0.4 * SECOND };

export const volleyball = setRules({
  stepMs: 4 * SECOND,
  usualSteps: 180,
  setsToWin: 3,
  leadWeight: 0.3,
  play(match, edge, random) {
    const side = rallyWinner(edge, 0, random);
    match.period[side]++;
    match.server = side;
    return hasWon(match.period, side, match.pastPeriods.length === 4 ? 15 : 25) ? side : undefined;
  },
  facts: (match) => ({ details: { server: match.server + 1 } }),
});

export const darts = setRules({
  stepMs: 4 * SECOND,
  usualSteps: 180,
  setsToWin: 3,
  leadWeight: 0.8,
  play(match, edge, random) {
    const side = match.server;
    const left = DARTS_START - match.points[side];
    const visit = random.pick([45, 60, 81, 85, 95, 100, 100, 121, 140, 180]);
    match.server = opponentOf(side);
    if (visit < left || !random.chance(0.6 + (side === 0 ? edge : -edge) / 5)) {
      // A visit that does not finish leaves at least 32. With 90 left, a failed 100 counts as 58;
      // from 32 on, a failed visit adds nothing.
      match.points[side] += Math.min(visit, Math.max(left - 32, 0));
      return undefined;
    }
    match.points = [0, 0];
    return ++match.period[side] === 3 ? side : undefined;
  },
  facts: ({ server, points }) => ({
    details: { server: server + 1 },
    leg: [DARTS_START - points[0], DARTS_START - points[1]],
  }),
});

function setRules(sport: SetSport): Rules {
  return {
    stepMs: sport.stepMs,
    usualSteps: sport.usualSteps,
    play(match, edge, random) {
      const winner = sport.play(match, edge, random);
      if (winner === undefined) return false;
      match.isOver = ++match.score[winner] >= sport.setsToWin;
      // The last set stays in match.period, so the facts of a finished match still show its
      // number.
      if (!match.isOver) startPeriod(match);
      return true;
    },
    forecast({ score, period }, edge) {
      // The lead within the set counts for the current set alone; later sets start level and
      // depend on the edge only.
      const thisSet = chanceOf(edge + leadOf(period) * sport.leadWeight);
      function homeChance(home: number, away: number, ofSet: number): number {
        if (Math.max(home, away) >= sport.setsToWin) return Number(home > away);
        const ifWon = homeChance(home + 1, away, chanceOf(edge));
        // Walks through every way the remaining sets can fall. At 1-1 with two sets to win, the
        // result is simply the chance of this set.
        return ofSet * ifWon + (1 - ofSet) * homeChance(home, away + 1, chanceOf(edge));
      }
      return winnerForecast(homeChance(...score, thisSet));
    },
    facts(match) {
      const set = match.pastPeriods.length + 1;
      return {
        status: 7 + set,
        description: words(`${set}. set`, `Set ${set}`),
        ...sport.facts(match),
      };
    },
  };
}

function rallyWinner(edge: number, serveEdge: number, random: Random): Side {
  return random.chance(0.5 + edge * 0.04 + serveEdge) ? 0 : 1;
}

function hasWon(score: Score, side: Side, needed: number) {
  return score[side] >= needed && score[side] - score[opponentOf(side)] >= 2;
}

function isTieBreak({ period }: Match) {
  return period[0] === 6 && period[1] === 6;
}
