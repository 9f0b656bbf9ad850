import {
  around,
  type Artwork,
  box,
  circle,
  handle,
  keys,
  layer,
  path,
  type Point,
  scene,
  through,
} from '../vocabulary';
import {
  AMBER,
  body,
  FOOT,
  GREEN,
  lid,
  lidShadow,
  RED,
  SIZE,
  sparkle,
  twinkles,
  WHITE,
  YELLOW,
} from './gift';

const FRAMES = 300;
const MOUTH: Point = [120, 114];
const MIDDLE: Point = [120, 140];

const [OPENS, BOX_FADES, PUFF] = [70, 264, 267];

/** It shakes and holds its breath before the lid gives way. */
const gift = handle('gift', {
  pivot: FOOT,
  scale: keys<Point>([56, [100, 100]], [66, [108, 88]], [74, [96, 106], 'out'], [86, [100, 100]]),
  turn: keys([28, 0], [34, -4], [40, 4], [46, -4], [52, 3], [58, 0]),
});

const boxFades = keys([BOX_FADES, 100], [BOX_FADES + 10, 0]);

const lidFlies = {
  parent: gift,
  pivot: [120, 103] as Point,
  until: 124,
  move: keys<Point>([OPENS, [0, 0]], [94, [-46, -64], 'out'], [123, [-88, 26], 'in']),
  turn: keys([OPENS, 0], [94, -30], [123, -75, 'in']),
  opacity: keys([95, 100], [123, 0]),
};

/** The dark inside, seen over the edge. */
const inside = path('M76 112H164L161 118H79Z', { fill: '#5E0D0E' });

/** Strokes of light out of the opened box. */
const sparks = [-150, -126, -102, -78, -54, -30].map((angle, index) => {
  const start = 72 + (index % 3) * 3;
  const ray = through(around(MOUTH, 16, angle), around(MOUTH, index % 2 ? 78 : 96, angle));
  return layer(
    `spark ${index}`,
    [
      path(ray, {
        stroke: index % 2 ? WHITE : AMBER,
        strokeWidth: keys([start, 4], [start + 28, 1.5]),
        drawn: keys([start, 4], [start + 18, 100, 'snap']),
        erased: keys([start + 6, 0], [start + 27, 96, 'out']),
      }),
    ],
    { from: start, until: start + 28 },
  );
});

const CONFETTI_COLOURS = [YELLOW, GREEN, WHITE, RED, AMBER];
const CONFETTI = 14;

/** They burst out in a fan, and sink while they spin. */
const confetti = Array.from({ length: CONFETTI }, (_, index) => {
  const start = 72 + (index % 4) * 2;
  const end = 139 - (index % 5) * 3;
  const angle = -162 + (index * 144) / (CONFETTI - 1);
  const [topX, topY] = around([0, 0], 62 + ((index * 5) % 4) * 13, angle);
  const fill = CONFETTI_COLOURS[index % CONFETTI_COLOURS.length];
  const piece = index % 3 ? box(MOUTH, [5, 9], 1, { fill }) : circle(MOUTH, 3.5, { fill });
  return layer(`confetti ${index}`, [piece], {
    pivot: MOUTH,
    from: start,
    until: end,
    move: keys<Point>(
      [start, [0, 0]],
      [start + 26, [topX, topY], 'snap'],
      [end, [topX * 1.25, topY + 56], 'in'],
    ),
    scale: keys([start, 20], [start + 14, 100]),
    turn: keys([start, 0], [end, (index % 2 ? 1 : -1) * (220 + index * 20), 'linear']),
    opacity: keys([end - 16, 100], [end - 1, 0]),
  });
});

const puffRing = layer(
  'puff',
  [
    circle(MIDDLE, keys([PUFF, 30 * 0.3], [296, 30 * 2.6, 'out']), {
      stroke: WHITE,
      strokeWidth: keys([PUFF, 7], [296, 0.5, 'out']),
    }),
  ],
  { from: PUFF, until: 297, opacity: keys([PUFF, 90], [296, 0]) },
);

const puffSparks = Array.from({ length: 10 }, (_, index) => {
  const colour = [YELLOW, WHITE, AMBER][index % 3]!;
  const away = around([0, 0], 60 + ((index * 3) % 5) * 10, index * 36 - 90);
  return layer(`puff spark ${index}`, [path(sparkle(MIDDLE, 11), { fill: colour })], {
    pivot: MIDDLE,
    from: PUFF,
    until: 297,
    move: keys<Point>([PUFF, [0, 0]], [296, away, 'out']),
    scale: keys([PUFF, 10], [PUFF + 11, 100], [296, 0]),
    turn: keys([PUFF, 0], [296, index % 2 ? 160 : -160, 'linear']),
  });
});

/** The lid flies off, confetti burst out, and at the end the box goes up in a puff. */
export const giftOpening: Artwork = {
  name: 'prezent-pudelko-5s',
  formatVersion: '5.9.0',
  ...SIZE,
  frames: FRAMES,
  layers: [
    scene('stars', twinkles(FRAMES), { opacity: keys([227, 100], [257, 0]) }),
    gift,
    layer('body', body, { parent: gift, opacity: boxFades }),
    layer('shadow', lidShadow, {
      parent: gift,
      until: 80,
      opacity: keys([OPENS, 100], [79, 0]),
    }),
    layer('inside', [inside], { parent: gift, from: 72, opacity: boxFades }),
    ...sparks,
    ...confetti,
    layer('lid', lid, lidFlies),
    puffRing,
    ...puffSparks,
  ],
};
