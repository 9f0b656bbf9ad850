import { type Artwork, handle, type Key, keys, layer, type Point } from '../vocabulary';
import { body, FOOT, lid, lidShadow, SIZE, twinkles } from './gift';

const FRAMES = 582;
const SHAKE_EVERY = 216;
const SHAKES = [144, 144 + SHAKE_EVERY];
/** Cut short by the end: the last picture leans a little. */
const LAST_SHAKE = 144 + 2 * SHAKE_EVERY;

const drop = handle('drop', {
  move: keys<Point>([15, [0, -120]], [45, [0, 0], 'in']),
});

const squash = handle('squash', {
  parent: drop,
  pivot: FOOT,
  scale: keys<Point>(
    [45, [100, 100]],
    [52, [114, 82], 'out'],
    [64, [95, 107]],
    [76, [103, 97]],
    [87, [100, 100]],
  ),
});

const hops = SHAKES.flatMap((start): Key<Point>[] => [
  [start, [0, 0]],
  [start + 10, [0, -5], 'out'],
  [start + 20, [0, 0], 'in'],
]);

const turns = SHAKES.flatMap((start): Key<number>[] => [
  [start, 0],
  [start + 10, -6],
  [start + 22, 6],
  [start + 33, -4],
  [start + 43, 2.5],
  [start + 52, 0],
]);

const wiggle = handle('wiggle', {
  parent: squash,
  pivot: FOOT,
  move: keys<Point>(...hops, [LAST_SHAKE, [0, 0]], [LAST_SHAKE + 10, [0, -5], 'out']),
  turn: keys<number>(...turns, [LAST_SHAKE, 0], [LAST_SHAKE + 10, -6]),
});

const hung = { parent: wiggle, from: 15, opacity: keys([15, 0], [24, 100]) };

/** A gift drops in, and grows impatient now and then. Made to be repeated. */
export const giftWaiting: Artwork = {
  name: 'prezent-animacja',
  formatVersion: '5.9.0',
  ...SIZE,
  frames: FRAMES,
  layers: [
    ...twinkles(FRAMES),
    drop,
    squash,
    wiggle,
    layer('body', body, hung),
    layer('shadow', lidShadow, hung),
    layer('lid', lid, hung),
  ],
};
