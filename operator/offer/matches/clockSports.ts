/*
 * Plays and forecasts the sports that run on a match clock: football, ice hockey and basketball.
 * Each sport is a small description of periods, breaks, scoring and forecast, which clockRules
 * turns into the rules that the event's life calls step by step. A step is a minute of play or a
 * part of a break, and it changes the match in place. Football is wrapped once more to add corners
 * and cards.
 */
import { SECOND } from '../../frame/clock';
import { times } from '../../frame/numbers';
import type { Random } from '../../frame/random';
import { type Words, words } from '../words';
import {
  chanceOf,
  type Ending,
  leadOf,
  type Match,
  type Rules,
  type Side,
  SIDES,
  startPeriod,
  winnerForecast,
} from './match';

type ClockSport = {
  stepMs: number;
  periods: { status: number; name: Words }[];
  periodMinutes: number;
  /**
   * Steps between two periods in which nothing is played; 0 starts the next period at once.
   */
  breakSteps: number;
  /** The length of an overtime; without one a match may end in a draw. */
  overtimeMinutes?: number;
  /**
   * Whether scoring counts as an event that suspends betting. Where it is false, play never
   * reports a goal.
   */
  hasGoals: boolean;
  pointsInAMinute(strength: number, random: Random): number;
  forecast(match: Match, edge: number, minutesLeft: number): Ending[];
};

const MATCH_MINUTE_MS = 6 * SECOND;
const FOOTBALL_GOALS_A_MINUTE = 1.35 / 90;
const BREAK = { status: 30, name: words('Przerwa', 'Break') };
const OVERTIME = { status: 40, name: words('Dogrywka', 'Overtime') };

const FOOTBALL: ClockSport = {
  stepMs: MATCH_MINUTE_MS,
  periods: periods(2, 6, 'połowa', 'half'),
  periodMinutes: 45,
  breakSteps: 5,
  hasGoals: true,
  pointsInAMinute: (strength, random) => Number(random.chance(FOOTBALL_GOALS_A_MINUTE * strength)),
  forecast({ score }, edge, minutesLeft) {
    // At least half a minute is assumed to remain, so a further goal keeps some chance even at the
    // final minute.
    const toCome = (side: Side) =>
      goalChances(FOOTBALL_GOALS_A_MINUTE * strengthOf(side, edge) * Math.max(minutesLeft, 0.5));
    const awayChances = toCome(1);
    const endings: Ending[] = [];
    // The two sides score independently, so the chances multiply: 0 to 7 more goals each make 64
    // endings.
    toCome(0).forEach((homeChance, home) =>
      awayChances.forEach((awayChance, away) =>
        endings.push({
          home: score[0] + home,
          away: score[1] + away,
          chance: homeChance * awayChance,
        }),
      ),
    );
    return endings;
  },
};

export const football = withCornersAndCards(clockRules(FOOTBALL));
/**
 * The same match with a second for each minute and no break.
 */
export const virtualFootball = clockRules({ ...FOOTBALL, stepMs: SECOND, breakSteps: 0 });

export const iceHockey = clockRules({
  stepMs: MATCH_MINUTE_MS,
  periods: periods(3, 1, 'tercja', 'period'),
  periodMinutes: 20,
  breakSteps: 3,
  overtimeMinutes: 5,
  hasGoals: true,
  pointsInAMinute: (strength, random) => Number(random.chance(0.048 * strength)),
  forecast: forecastByLead(0.045, 0.3),
});

export const basketball = clockRules({
  stepMs: MATCH_MINUTE_MS,
  periods: periods(4, 13, 'kwarta', 'quarter'),
  periodMinutes: 10,
  breakSteps: 3,
  overtimeMinutes: 5,
  hasGoals: false,
  // Rounded to whole points for each side and minute. A strength of 1.5 adds only about 0.17
  // before rounding.
  pointsInAMinute: (strength, random) => Math.round(random.between(0, 4) + (strength - 1) / 3),
  forecast: forecastByLead(0.3, 1.1),
});

function clockRules(sport: ClockSport): Rules {
  const regularMinutes = sport.periods.length * sport.periodMinutes;

  function minutesLeftInPeriod({ minute, pastPeriods }: Match) {
    // The minute runs on through the whole match, so the end of the current period is counted from
    // the start. In basketball's first overtime, at minute 42, there is 1 overtime and 40 regular
    // minutes: 40 + 5 - 42 = 3 left.
    const overtimes = Math.max(pastPeriods.length + 1 - sport.periods.length, 0);
    const regular = (pastPeriods.length + 1 - overtimes) * sport.periodMinutes;
    return regular + overtimes * (sport.overtimeMinutes ?? 0) - minute;
  }

  function endPeriod(match: Match) {
    // A level score only matters where the sport has overtime. There a tie leads to another
    // period, as often as needed; elsewhere the match ends as a draw.
    const needsWinner = sport.overtimeMinutes !== undefined && leadOf(match.score) === 0;
    if (match.minute >= regularMinutes && !needsWinner) match.isOver = true;
    else if (sport.breakSteps > 0) match.breakStepsLeft = sport.breakSteps;
    else startPeriod(match);
  }

  return {
    stepMs: sport.stepMs,
    usualSteps: regularMinutes + sport.breakSteps * (sport.periods.length - 1),
    play(match, edge, random) {
      if (match.breakStepsLeft > 0) {
        // The last step of a break starts the period but plays no minute of it.
        if (--match.breakStepsLeft === 0) startPeriod(match);
        return false;
      }
      let isGoal = false;
      match.minute++;
      for (const side of SIDES) {
        const points = sport.pointsInAMinute(strengthOf(side, edge), random);
        match.score[side] += points;
        match.period[side] += points;
        isGoal ||= sport.hasGoals && points > 0;
      }
      // Only a goal in overtime ends the match at once. The minute has already been counted, so a
      // goal in the last regular minute does not qualify, and if both sides score in the same
      // minute play goes on.
      const isSuddenDeath = isGoal && match.minute > regularMinutes && leadOf(match.score) !== 0;
      if (isSuddenDeath || minutesLeftInPeriod(match) === 0) endPeriod(match);
      return isGoal;
    },
    // In regular time the whole rest of the match counts; in overtime the first value is negative
    // and the rest of the period takes over.
    forecast: (match, edge) =>
      sport.forecast(
        match,
        edge,
        Math.max(regularMinutes - match.minute, minutesLeftInPeriod(match)),
      ),
    facts(match) {
      const isBreak = match.breakStepsLeft > 0;
      const { status, name } = isBreak
        ? BREAK
        : (sport.periods[match.pastPeriods.length] ?? OVERTIME);
      return {
        status,
        description: name,
        details: { isClockStopped: isBreak || match.isOver },
        clock: {
          minute: match.minute,
          minutesLeftInPeriod: sport.overtimeMinutes && minutesLeftInPeriod(match),
        },
        regularPeriods: sport.periods.length,
      };
    },
  };
}

function withCornersAndCards(rules: Rules): Rules {
  return {
    ...rules,
    play(match, edge, random) {
      // This must come before the wrapped play, which may change `breakStepsLeft`. During a break
      // nothing is drawn.
      for (const side of match.breakStepsLeft > 0 ? [] : SIDES) {
        if (random.chance(0.055)) match.corners[side]++;
        if (random.chance(0.02)) match.yellowCards[side]++;
      }
      return rules.play(match, edge, random);
    },
    facts(match) {
      const facts = rules.facts(match);
      const { corners, yellowCards } = match;
      const details = {
        ...facts.details,
        redCards: { home: 0, away: 0 },
        yellowCards: { home: yellowCards[0], away: yellowCards[1] },
        corners: { home: corners[0], away: corners[1] },
      };
      return { ...facts, details };
    },
  };
}

/**
 * Statuses count up from the first: basketball's quarters are 13 to 16. The list of ordinals
 * limits a sport to four periods.
 */
function periods(count: number, firstStatus: number, pl: string, en: string) {
  return ['1st', '2nd', '3rd', '4th'].slice(0, count).map((ordinal, index) => ({
    status: firstStatus + index,
    name: words(`${index + 1}. ${pl}`, `${ordinal} ${en}`),
  }));
}

function strengthOf(side: Side, edge: number) {
  // What one side gains the other loses: an edge of 0.4 gives 1.2 for home and 0.8 for away.
  return 1 + (side === 0 ? edge : -edge) / 2;
}

/** The chances of 0, 1, 2… more goals. */
function goalChances(expected: number) {
  // Each chance is made from the one before, so the order of the calls matters. For 1.35 expected
  // goals the list begins 0.259, 0.350, 0.236; it stops at 7 goals, so the sum falls just short of
  // 1.
  let chance = Math.exp(-expected);
  return times(8, (goals) => (goals === 0 ? chance : (chance *= expected / goals)));
}

function forecastByLead(edgeAMinute: number, spread: number): ClockSport['forecast'] {
  return ({ score }, edge, minutesLeft) => {
    // The lead now plus what the edge should still bring. In level ice hockey with edge 0.4 and 60
    // minutes left that is 0.4 × 0.045 × 60 = 1.08.
    const expectedLead = leadOf(score) + edge * edgeAMinute * minutesLeft;
    // The less time is left, the smaller the divisor and the more a lead is worth. Adding 1 keeps
    // it above zero at the end, where an ice hockey lead of 1 gives 1 / 0.24, about 4.2.
    return winnerForecast(chanceOf(expectedLead / (spread * 0.8 * Math.sqrt(minutesLeft + 1))));
  };
}
