/*
 * Plays whole matches with many seeds and checks the rules by their outcome rather than step by
 * step. playOut drives a sport's play on a fresh match until it is over, then hands back the final
 * match with all its periods. The tests compare those periods with the score and with each sport's
 * own way of ending a set.
 */
import { sumOf, times } from '../../frame/numbers';
import { createRandom } from '../../frame/random';
import { basketball, football, iceHockey } from './clockSports';
import { type Match, newMatch, type Rules, type Score, SIDES } from './match';
import { darts, tennis, volleyball } from './setSports';

function playOut(rules: Rules, seed: number, watch?: (match: Match) => void) {
  const match = newMatch();
  const random = createRandom(seed, 'match');
  // The cap of 1000 steps keeps a match that cannot end from hanging the run; the check after the
  // loop then fails instead.
  for (let step = 0; step < 1000 && !match.isOver; step++) {
    rules.play(match, 0.2, random);
    watch?.(match);
  }
  expect(match.isOver).toBe(true);
  // The last period is still in match.period, so it has to be added to the past ones.
  return { ...match, periods: [...match.pastPeriods, match.period] };
}

test.each([
  ['football', football, 2, true],
  ['ice hockey', iceHockey, 3, false],
  ['basketball', basketball, 4, false],
])(
  '%s: the periods add up to the score, and only a draw goes to overtime',
  (_, rules, regular, mayDraw) => {
    for (const { score, periods } of times(200, (seed) => playOut(rules, seed))) {
      const after = (count: number) =>
        SIDES.map((side) => sumOf(periods.slice(0, count), (period) => period[side]));
      const [home, away] = after(regular);
      expect(after(periods.length)).toEqual(score);
      // The sign is 1 with overtime and 0 without: ice hockey level after 3 periods must have a
      // 4th, while football must stop at 2.
      expect(Math.sign(periods.length - regular)).toBe(Number(home === away && !mayDraw));
      expect(mayDraw || score[0] !== score[1]).toBe(true);
    }
  },
);

test.each<[string, Rules, number, (set: Score, index: number) => boolean]>([
  ['tennis', tennis, 2, ([won, lost]) => (won === 6 && lost <= 4) || (won === 7 && lost >= 5)],
  [
    'volleyball',
    volleyball,
    3,
    ([won, lost], index) => won === Math.max(index === 4 ? 15 : 25, lost + 2),
  ],
  ['darts', darts, 3, ([won, lost]) => won === 3 && lost < 3],
])('%s: sets end by the rules, and the score counts them', (_, rules, setsToWin, isFinished) => {
  for (const { score, periods } of times(200, (seed) => playOut(rules, seed))) {
    expect(Math.max(...score)).toBe(setsToWin);
    expect(periods.filter(([home, away]) => home > away)).toHaveLength(score[0]);
    expect(
      periods.filter((set, index) => !isFinished([Math.max(...set), Math.min(...set)], index)),
    ).toEqual([]);
  }
});

test('tennis calls its points, with 50 for an advantage', () => {
  const calls = new Set<string>();
  times(20, (seed) =>
    playOut(tennis, seed, (match) => {
      const { game, details } = tennis.facts(match);
      if (!details.isTieBreak) calls.add(String(game));
    }),
  );
  // Sixteen plain pairs, 40,40 included, plus the two advantages: exactly these must turn up over
  // the 20 matches.
  const plain = [0, 15, 30, 40].flatMap((home) => [0, 15, 30, 40].map((away) => `${home},${away}`));
  expect(calls).toEqual(new Set([...plain, '50,40', '40,50']));
});
