import { LOGO } from '../../../src/ui/icons/drawings/logoOutline';
import { Colors } from '../../../src/ui/theme/colors';
import {
  around,
  type Artwork,
  box,
  circle,
  handle,
  type Key,
  keys,
  layer,
  path,
  type Point,
  scene,
  through,
} from '../vocabulary';

const [WIDTH, HEIGHT] = [360, 812];
const CENTRE: Point = [WIDTH / 2, HEIGHT / 2];
const { brandYellow, dark, dark400, white } = Colors;

/** The frames of the story. */
const KICK_OFF = 10;
const FIRST_TOUCH = 34;
const HOP = 13;
const LANDING = FIRST_TOUCH + 3 * HOP + 5;
const LEAVING = 116;
const CURTAIN = [129, 137] as const;

const chalk = (frame: number) => ({
  stroke: dark400,
  strokeWidth: 2,
  drawn: keys([frame, 0], [frame + 44, 100, 'snap']),
});

const HALF_PITCH = 'M180 266A140 140 0 0 1 320 406H360M180 266A140 140 0 0 0 40 406H0';
const PENALTY_AREA =
  'M60 0V112H180M300 0V112H180M124 0V44H180M236 0V44H180M130 112A62 62 0 0 0 230 112';

const pitch = layer(
  'pitch',
  [0, 180].flatMap((turn) => [
    path(HALF_PITCH, { ...chalk(KICK_OFF), pivot: CENTRE, turn }),
    path(PENALTY_AREA, { ...chalk(KICK_OFF + 12), pivot: CENTRE, turn }),
  ]),
  { from: KICK_OFF + 1, opacity: keys([KICK_OFF, 0], [KICK_OFF + 24, 100]) },
);

// What hangs on the wordmark is measured in the logo's own units.
const WORDMARK_SCALE = 68;
const MIDDLE: Point = [LOGO.width / 2, 46];
const BALL: Point = [LOGO.ball.cx, LOGO.ball.cy];

const wordmark = handle('wordmark', {
  pivot: MIDDLE,
  move: [CENTRE[0] - MIDDLE[0], CENTRE[1] - MIDDLE[1]],
  scale: keys<number | Point>(
    [LEAVING - 6, WORDMARK_SCALE],
    [LEAVING + 2, WORDMARK_SCALE + 5],
    [CURTAIN[0] - 2, [WORDMARK_SCALE + 14, 1], 'in'],
  ),
});
const onWordmark = { parent: wordmark, until: CURTAIN[0] - 2 };

/** Each letter is written just before the ball gets to it, and gives way under it. */
const letters = Object.entries(LOGO.letters).map(([letter, outline], index) => {
  const passing = FIRST_TOUCH + Math.round((index * HOP) / 2);
  const start = passing - 13;
  const drawn = keys([start, 2], [passing, 100, 'out']);
  return layer(letter, [path(outline, { stroke: white, strokeWidth: LOGO.strokeWidth, drawn })], {
    ...onWordmark,
    from: start,
    opacity: keys([start, 0], [start + 4, 100]),
    move: keys<Point>(
      [passing - 1, [0, 0]],
      [passing + 3, [0, 9], 'out'],
      [passing + 18, [0, 0], 'spring'],
    ),
  });
});

/** Where the ball's centre touches down, and when: on "k", "l" and "a", then in its own place. */
const TOUCHES: { frame: number; at: Point; height: number }[] = [
  { frame: FIRST_TOUCH, at: [16, -16], height: 150 },
  { frame: FIRST_TOUCH + HOP, at: [116, -16], height: 62 },
  { frame: FIRST_TOUCH + 2 * HOP, at: [200, 3], height: 66 },
  { frame: LANDING, at: BALL, height: 84 },
];

// Sideways at an even pace, up and down as gravity has it: two movements make the arcs.
const run = handle('run', {
  parent: wordmark,
  move: keys<Point>(
    [KICK_OFF, [MIDDLE[0] - BALL[0], 0]],
    ...TOUCHES.map(({ frame, at }): Key<Point> => [frame, [at[0] - BALL[0], 0], 'linear']),
  ),
});

const flights = TOUCHES.flatMap(({ frame, at, height }, index): Key<Point>[] => [
  [((TOUCHES[index - 1]?.frame ?? KICK_OFF) + frame) / 2, [0, -height - BALL[1]], 'out'],
  [frame, [0, at[1] - BALL[1]], 'in'],
]);

/** At first it lies on the centre spot, twice as large: the picture of the native splash. */
const START_SCALE = (2 * 100 * 100) / WORDMARK_SCALE;

const ball = layer(
  'ball',
  [circle(BALL, LOGO.ball.r, { stroke: brandYellow, strokeWidth: LOGO.strokeWidth })],
  {
    ...onWordmark,
    parent: run,
    pivot: BALL,
    move: keys<Point>([KICK_OFF, [0, MIDDLE[1] - BALL[1]]], ...flights),
    scale: keys<number | Point>(
      [0, START_SCALE],
      [KICK_OFF, [START_SCALE * 0.9, START_SCALE * 0.66]],
      [KICK_OFF + 8, [110, 130], 'out'],
      ...TOUCHES.flatMap(({ frame }): Key<Point>[] => [
        [frame - 3, [94, 106]],
        [frame + 1, [118, 82]],
      ]),
      [LANDING + 18, 100, 'spring'],
    ),
  },
);

const rays = Array.from({ length: 7 }, (_, index) => -112 + index * 34)
  .map((angle) => through(around(BALL, 36, angle), around(BALL, 66, angle)))
  .join('');

const cheer = layer(
  'cheer',
  [
    circle(BALL, keys([LANDING, 24], [LANDING + 34, 190, 'snap']), {
      stroke: brandYellow,
      strokeWidth: 3,
      opacity: keys([LANDING, 60], [LANDING + 24, 0]),
    }),
    path(rays, {
      stroke: brandYellow,
      strokeWidth: keys([LANDING + 8, 6], [LANDING + 24, 0]),
      drawn: keys([LANDING, 5], [LANDING + 14, 100, 'snap']),
      erased: keys([LANDING + 3, 0], [LANDING + 24, 100]),
    }),
  ],
  { parent: wordmark, from: LANDING, until: LANDING + 24 },
);

const halfwayLine = layer(
  'halfway line',
  [
    box(CENTRE, keys<Point>([CURTAIN[0] - 6, [200, 3]], [CURTAIN[0], [WIDTH, 3], 'out']), 0, {
      fill: brandYellow,
    }),
  ],
  { from: CURTAIN[0] - 4 },
);

const stage = handle('stage', {});

/** The halves overlap, or a hairline of the app would show between them. */
const curtain = (name: string, direction: number) =>
  layer(
    name,
    [
      box([CENTRE[0], CENTRE[1] + direction * (HEIGHT / 2 - 1)], [WIDTH + 2, HEIGHT], 0, {
        fill: dark,
      }),
    ],
    {
      parent: stage,
      move: keys<Point>(
        [CURTAIN[0], [0, 0]],
        [CURTAIN[1], [0, direction * (HEIGHT / 2 + 2)], 'in'],
      ),
    },
  );

/** Kick-off: the ball hops over the name, becomes its last letter, and the pitch opens. */
export const launch: Artwork = {
  name: 'launch',
  width: WIDTH,
  height: HEIGHT,
  frames: 140,
  layers: [
    stage,
    curtain('upper curtain', -1),
    curtain('lower curtain', 1),
    scene(
      'kick-off',
      [
        scene('chalk', [pitch], { opacity: keys([LEAVING, 100], [CURTAIN[0], 0]) }),
        wordmark,
        run,
        cheer,
        ...letters,
        ball,
        halfwayLine,
      ],
      { parent: stage, opacity: keys([CURTAIN[0], 100], [CURTAIN[0] + 3, 0]) },
    ),
  ],
};
