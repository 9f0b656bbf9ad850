/*
 * Runs `keepTrying` on a fake clock that starts at 0, so each attempt is recorded by the second at
 * which it began. Comparing the whole list of starts also shows that no attempt came besides the
 * expected ones.
 */
import { keepTrying } from './keepTrying';
import { noteServerReached, setConnected } from './network';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

/** A read that takes `durationMs` and fails its first `failures` times. */
function createRead(failures: number, durationMs = 0) {
  const startsS: number[] = [];
  async function read() {
    startsS.push(Date.now() / 1000);
    if (durationMs) await new Promise((resolve) => setTimeout(resolve, durationMs));
    if (startsS.length <= failures) throw new Error('no answer');
  }
  return { read, startsS };
}

// Seven failures use up the six waits and repeat the last: 1, 2, 5, 10, 30, 60 and 60 seconds. The
// eighth read succeeds, which also ends the watch on the connection.
test('the waits grow up to a minute, and nothing follows a success', async () => {
  const { read, startsS } = createRead(7);
  keepTrying(read);
  await jest.advanceTimersByTimeAsync(600_000);
  noteServerReached();
  expect(startsS).toEqual([0, 1, 3, 8, 18, 48, 108, 168]);
});

// The fifth failure, at 18, would wait until 48. The return at 20 reads at once, and the next
// waits are 1 and 2 seconds again.
test.each([
  ['the network', () => [false, true].forEach(setConnected)],
  ['a socket', noteServerReached],
])('the return of %s ends the wait and starts the waits anew', async (_, comeBack) => {
  const { read, startsS } = createRead(7);
  keepTrying(read);
  await jest.advanceTimersByTimeAsync(20_000);
  comeBack();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(startsS).toEqual([0, 1, 3, 8, 18, 20, 21, 23]);
});

test('a read under way gets no twin, and none follows it after the stop', async () => {
  const { read, startsS } = createRead(Infinity, 500);
  const stop = keepTrying(read);
  // No timer is set while the first read runs, so this starts nothing.
  noteServerReached();
  stop();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(startsS).toEqual([0]);
});
