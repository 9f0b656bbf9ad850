import { CHANGES, phaseAt, progressOf, wordAt } from './timeline';

test.each([
  [4100, 0],
  [5175, 1],
  [5350, 2],
  [6425, 3],
])('after %d ms the reel stands on word %d', (nowMs, word) => {
  expect(wordAt(nowMs)).toBe(word);
});

test('the reel has gone when the bonus has come, and the fireworks begin', () => {
  expect(progressOf(CHANGES.bonus, 7175)).toBe(0);
  expect([progressOf(CHANGES.reelGone, 7375), progressOf(CHANGES.bonus, 7375)]).toEqual([1, 1]);
  expect([phaseAt(7374), phaseAt(7375)]).toEqual(['greeting', 'fireworks']);
});

test('the buttons take presses once they and all else have come', () => {
  const last = Math.max(
    ...Object.values(CHANGES).map(([startMs, durationMs]) => startMs + durationMs),
  );
  expect([phaseAt(last - 1), phaseAt(last)]).toEqual(['fireworks', 'choice']);
});
