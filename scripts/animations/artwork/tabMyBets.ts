/*
 * Animates a paper slip whose lines are rubbed out by frame 8 and replaced by a tick from 17 on,
 * both children of the slip, so that they squash and swing with it.
 */
import { type Artwork, keys, layer, path, type Point } from '../vocabulary';
import { ACTIVE, BAR, RESTING, turning } from './tabInk';

const SLIP = 'M6.5 2H17.5A2 2 0 0 1 19.5 4V22L15.75 19.8L12 22L8.25 19.8L4.5 22V4A2 2 0 0 1 6.5 2Z';

/**
 * The pivot lies on the top edge, so the slip hangs from it: at half height, on frame 8, its
 * bottom is at 12 instead of 22.
 */
const slip = layer(
  'slip',
  [
    path(SLIP, {
      fill: turning(BAR, ACTIVE, 5),
      stroke: turning(RESTING, ACTIVE, 2),
      strokeWidth: 1.8,
    }),
  ],
  {
    pivot: [12, 2],
    scale: keys<number | Point>([0, 100], [8, [100, 50]], [24, 100, 'spring']),
    turn: keys([10, 0], [19, 8], [28, -5], [35, 2], [40, 0]),
  },
);

const picks = path('M8.5 7H15.5M8.5 11H15.5M8.5 15H12.5', {
  stroke: RESTING,
  strokeWidth: 1.7,
  erased: keys([0, 0], [8, 100]),
});

const tick = path('M8.2 11L11 13.8L15.9 7.8', {
  stroke: BAR,
  strokeWidth: 2.3,
  drawn: keys([17, 5], [30, 100]),
});

/** A slip is printed anew, swings, and is ticked off. */
export const tabMyBets: Artwork = {
  name: 'tab-my-bets',
  width: 24,
  height: 24,
  frames: 41,
  layers: [
    slip,
    layer('picks', [picks], { parent: slip, until: 8 }),
    layer('tick', [tick], { parent: slip, from: 17 }),
  ],
};
