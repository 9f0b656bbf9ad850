/*
 * Checks the clock's order of play against a plain sort.
 */
import { createClock } from './clock';
import { times } from './numbers';
import { createRandom } from './random';

test('plays what falls due in order, each at its own time, equal times first come first served', () => {
  const clock = createClock(0);
  const random = createRandom(1, 'delays');
  const planned = times(300, (turn) => ({ turn, at: Math.floor(random.between(0, 60)) }));
  const played: typeof planned = [];
  for (const { turn, at } of planned) clock.after(at, () => played.push({ turn, at: clock.now() }));

  clock.advance(40);

  // 300 tasks on about 60 whole times force ties. `sort` is stable, so tied tasks stay in the
  // order they were planned.
  expect(played).toEqual(planned.filter(({ at }) => at <= 40).sort((a, b) => a.at - b.at));
  expect(clock.now()).toBe(40);
});
