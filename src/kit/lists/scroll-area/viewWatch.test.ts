import { createViewWatch, type WatchEntry } from './viewWatch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What a view of height 100 is told as it is checked at each place in a window of 800. */
function watchAt(places: number[], options: Partial<WatchEntry> = {}) {
  const watch = createViewWatch(() => 800);
  const told: boolean[] = [];
  let y = 0;
  watch.addToWatch({
    view: { measureInWindow: (report) => report(0, y, 360, 100) },
    onChange: (isVisible) => told.push(isVisible),
    ...options,
  });
  // The loop assigns the outer `y`, which the view reports at each check. Time stands still here,
  // so registering adds no answer of its own.
  for (y of places) watch.check();
  return told;
}

test('a view that only touches an edge of the window is not seen', () => {
  expect(watchAt([800, 799, -99, -100])).toEqual([false, true, true, false]);
});

// The margin moves the lower edge to 800 + 800 = 1600, which itself is still outside. At 1599 the
// view is seen and removed, so the last two places tell nothing.
test('with a margin it is seen earlier; with `once` it is then left alone', () => {
  expect(watchAt([1600, 1599, 0, 5000], { margin: 800, once: true })).toEqual([false, true]);
});

// A quarter of the 800 margin is 200, or five scrolls of 40, so the fifth and the tenth measure.
// Without a margin each scroll does.
test.each([
  [800, 2],
  [0, 10],
])('with a margin of %i, ten scrolls of 40 cost %i measurements', (margin, count) => {
  const watch = createViewWatch(() => 800);
  const measureInWindow = jest.fn();
  watch.addToWatch({ view: { measureInWindow }, margin, onChange: jest.fn() });
  for (let step = 0; step < 10; step++) watch.check(40);
  expect(measureInWindow).toHaveBeenCalledTimes(count);
});

test('fifty rows that register in a burst are measured once each', () => {
  const watch = createViewWatch(() => 800);
  const measureInWindow = jest.fn();
  for (let row = 0; row < 50; row++) {
    watch.addToWatch({ view: { measureInWindow }, onChange: jest.fn() });
    // Stays below the check delay of 10 ms, so the burst is never interrupted by a check.
    jest.advanceTimersByTime(1);
  }
  jest.runAllTimers();
  expect(measureInWindow).toHaveBeenCalledTimes(50);
});
