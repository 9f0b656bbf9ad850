/*
 * Builds an icon from two cards and a spade on one clock of 36 frames. Both cards meet upright in
 * the centre at frame 9 and spring apart until 30. The spade has the front card as its parent, so
 * it follows that card's slide, tilt and flip.
 */
import { type Artwork, box, keys, layer, path, type Point } from '../vocabulary';
import { ACTIVE, BAR, RESTING, turning } from './tabInk';

const CENTRE: Point = [12, 12];
const SIZE: Point = [12.5, 17.5];
const SPADE =
  'M12 7.4C13.2 9.2 15.7 10.4 15.7 12.5C15.7 14.5 13.4 15 12.5 13.7L13.3 16.4H10.7L11.5 13.7' +
  'C10.6 15 8.3 14.5 8.3 12.5C8.3 10.4 10.8 9.2 12 7.4Z';

const edge = { stroke: turning(RESTING, ACTIVE, 4), strokeWidth: 1.7 };

const back = layer('back card', [box(CENTRE, SIZE, 2, edge)], {
  pivot: CENTRE,
  move: keys<Point>([0, [-2.6, -0.4]], [9, [0, 0]], [30, [-2.7, -0.4], 'spring']),
  turn: keys([0, -12], [9, 0], [30, -16, 'spring']),
});

/**
 * At frame 10 the card is 4 per cent wide, 0.5 of its 12.5 units, and seems to stand on edge. Its
 * fill and the spade's change between 9 and 11, around that moment, so these keys must move
 * together.
 */
const front = layer(
  'front card',
  [
    // A gap in the bar's colour keeps the two cards apart.
    box(CENTRE, SIZE, 2, { stroke: BAR, strokeWidth: 3.8 }),
    box(CENTRE, SIZE, 2, { ...edge, fill: keys([9, BAR], [11, ACTIVE]) }),
  ],
  {
    pivot: CENTRE,
    move: keys<Point>([0, [2.8, 0.4]], [9, [0, 0]], [30, [2.8, 0.4], 'spring']),
    turn: keys([0, 8], [9, 0], [30, 12, 'spring']),
    scale: keys<number | Point>([2, 100], [10, [4, 110], 'in'], [20, 100, 'out']),
  },
);

/** Two cards are gathered; the top one is turned over, and they fan out. */
export const tabCardGames: Artwork = {
  name: 'tab-card-games',
  width: 24,
  height: 24,
  frames: 36,
  layers: [
    back,
    front,
    layer('spade', [path(SPADE, { fill: keys([9, RESTING], [11, BAR]) })], {
      parent: front,
      pivot: CENTRE,
      scale: keys([8, 90], [14, 40], [35, 112, 'spring']),
    }),
  ],
};
