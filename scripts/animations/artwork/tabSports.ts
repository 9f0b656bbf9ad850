/*
 * Draws a football whose pentagon and seams are computed from angles around one centre. The handle
 * `bounce` lifts and squashes all of the ball, and `spinning` also turns its seams and pentagon.
 * The dust stands apart and appears at frame 25, when the ball is down again.
 */
import {
  around,
  type Artwork,
  circle,
  handle,
  keys,
  layer,
  path,
  type Point,
  through,
} from '../vocabulary';
import { ACTIVE, BAR, RESTING, turning } from './tabInk';

const CENTRE: Point = [100, 100];
const RADIUS = 86;
const CORNERS = [-90, -18, 54, 126, 198];

/**
 * Shrinking to 78 per cent about the ground keeps the jump on the canvas: the rim's top, at 6.5 in
 * rest, peaks at about 7 instead of -33.5.
 */
const bounce = handle('bounce', {
  pivot: [100, 192],
  move: keys<Point>([5, [0, 0]], [15, [0, -40], 'out'], [25, [0, 0], 'in']),
  scale: keys<number | Point>(
    [0, 100],
    [5, [100, 78]],
    [15, 78, 'out'],
    [25, [88, 96], 'in'],
    [29, [106, 82], 'out'],
    [40, 100, 'spring'],
  ),
});

/**
 * 216 degrees are three times the 72 between corners, so the ball ends looking as it began.
 */
const spinning = { parent: bounce, pivot: CENTRE, turn: keys([4, 0], [38, 216, 'out']) };
const patches = turning(RESTING, BAR, 6);

const pentagon = `${through(...CORNERS.map((angle) => around(CENTRE, 31, angle)))}Z`;
/**
 * Each seam leaves a corner, forks at 60 and parts by 19 degrees to either side; its ends at
 * RADIUS lie under the rim's stroke.
 */
const seams = CORNERS.map((angle) => {
  const fork = around(CENTRE, 60, angle);
  return (
    through(around(CENTRE, 31, angle), fork) +
    through(around(CENTRE, RADIUS, angle - 19), fork, around(CENTRE, RADIUS, angle + 19))
  );
}).join('');

const dust = {
  stroke: ACTIVE,
  strokeWidth: 10,
  drawn: keys([25, 10], [32, 100, 'out']),
  erased: keys([28, 0], [37, 100]),
};

/** A football jumps, spins, and lands in yellow. */
export const tabSports: Artwork = {
  name: 'tab-sports',
  width: 200,
  height: 200,
  frames: 41,
  layers: [
    bounce,
    layer('dust', [path('M42 192L8 180M158 192L192 180', dust)], { from: 25, until: 37 }),
    layer('leather', [circle(CENTRE, keys([4, 0], [15, RADIUS, 'out']), { fill: ACTIVE })], {
      parent: bounce,
    }),
    layer('seams', [path(seams, { stroke: patches, strokeWidth: 11 })], spinning),
    layer('patch', [path(pentagon, { fill: patches, stroke: patches, strokeWidth: 8 })], spinning),
    layer(
      'rim',
      [circle(CENTRE, RADIUS, { stroke: turning(RESTING, ACTIVE, 2), strokeWidth: 15 })],
      { parent: bounce },
    ),
  ],
};
