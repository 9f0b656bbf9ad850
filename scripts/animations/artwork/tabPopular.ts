/*
 * Animates a flame on a round badge. The flame and its core follow the invisible handle `flicker`,
 * which squashes, stretches and sways them about the flame's foot. Badge and embers have no parent
 * and keep to their own keys.
 */
import { Colors } from '../../../src/ui/theme/colors';
import { type Artwork, circle, handle, keys, layer, path, type Point } from '../vocabulary';
import { ACTIVE, BAR, RESTING, turning } from './tabInk';

const CENTRE: Point = [180, 180];
const FOOT: Point = [180, 276];
const RADIUS = 172;

const FLAME =
  'M172 70C222 92 232 134 222 166C234 162 242 152 246 140C258 158 262 178 262 196' +
  'C262 242 226 276 180 276C134 276 98 242 98 198C98 138 176 130 172 70Z';
/**
 * It starts and ends in the same colour as the badge, so it looks like a hole in the flame.
 */
const CORE =
  'M182 176C190 200 216 210 216 238C216 258 200 272 180 272' +
  'C160 272 144 258 144 238C144 210 176 204 182 176Z';

const flicker = handle('flicker', {
  pivot: FOOT,
  scale: keys<number | Point>(
    [0, 100],
    [6, [112, 70]],
    [14, [90, 120], 'out'],
    [31, 100, 'spring'],
  ),
  turn: keys([6, 0], [13, -8], [20, 6], [26, -2], [31, 0]),
});

/**
 * A dot that swells to radius 13 in 4 frames and is gone after 17. `move` is an offset, not a
 * target: the first ember drifts from (130, 150) to (90, 80).
 */
const ember = (start: Point, move: Point, frame: number) =>
  circle(start, keys([frame, 0], [frame + 4, 13], [frame + 17, 0]), {
    fill: BAR,
    move: keys<Point>([frame, [0, 0]], [frame + 17, move, 'out']),
  });

/** A flame ducks, flares up and lights its badge. */
export const tabPopular: Artwork = {
  name: 'tab-popular',
  width: 360,
  height: 360,
  frames: 32,
  layers: [
    flicker,
    layer('badge', [
      circle(CENTRE, RADIUS, { fill: Colors.dark400 }),
      circle(CENTRE, keys([4, 0], [18, RADIUS + 2, 'snap']), { fill: ACTIVE }),
    ]),
    layer('embers', [ember([130, 150], [-40, -70], 9), ember([230, 130], [30, -64], 12)]),
    layer('flame', [path(FLAME, { fill: turning(RESTING, BAR, 3) })], { parent: flicker }),
    layer('core', [path(CORE, { fill: turning(Colors.dark400, ACTIVE, 3) })], {
      parent: flicker,
      pivot: FOOT,
      move: [0, -12],
      scale: keys([4, 90], [10, 45], [26, 95, 'spring']),
    }),
  ],
};
