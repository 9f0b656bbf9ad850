import { Colors } from '../../../src/ui/theme/colors';
import { around, type Artwork, keys, layer, path, type Point, through } from '../vocabulary';

const [WIDTH, HEIGHT] = [360, 778];
const { brandYellow, white } = Colors;
const ORANGE = '#FA7311';
const BLUE = '#5AB4FF';

const FLIGHT = 22;
const GLOW = 50;

interface Rocket {
  /** The frame on which it bursts. */
  frame: number;
  at: Point;
  reach: number;
  colour: string;
}

const ROCKETS: Rocket[] = [
  { frame: 24, at: [92, 212], reach: 96, colour: brandYellow },
  { frame: 38, at: [278, 148], reach: 78, colour: ORANGE },
  { frame: 56, at: [196, 292], reach: 118, colour: white },
  { frame: 70, at: [60, 398], reach: 66, colour: BLUE },
  { frame: 80, at: [304, 356], reach: 84, colour: brandYellow },
  { frame: 98, at: [128, 132], reach: 90, colour: ORANGE },
  { frame: 110, at: [252, 236], reach: 110, colour: brandYellow },
  { frame: 122, at: [84, 300], reach: 80, colour: white },
];

/** Lines from one distance to another around a point, every other one shorter. */
function rays(centre: Point, from: number, to: number, count: number, turn = 0) {
  return Array.from({ length: count }, (_, index) => {
    const angle = turn + (index * 360) / count;
    const end = index % 2 ? to * 0.78 : to;
    return through(around(centre, from, angle), around(centre, end, angle));
  }).join('');
}

const trail = ({ frame, at: [x, y], colour }: Rocket, index: number) =>
  layer(
    `trail ${index}`,
    [
      path(through([x + (WIDTH / 2 - x) * 0.35, HEIGHT], [x, y]), {
        stroke: colour,
        strokeWidth: 2,
        drawn: keys([frame - FLIGHT, 2], [frame, 100, 'out']),
        erased: keys([frame - FLIGHT + 5, 0], [frame + 3, 100, 'out']),
      }),
    ],
    { from: frame - FLIGHT + 1, until: frame + 3 },
  );

/** Sparks fly out, slow down, and sink as they go out. */
const burst = ({ frame, at, reach, colour }: Rocket, index: number) =>
  layer(
    `burst ${index}`,
    [
      path(rays(at, reach * 0.1, reach, 16), {
        stroke: colour,
        strokeWidth: keys([frame, 3.5], [frame + GLOW, 0.8]),
        drawn: keys([frame, 4], [frame + 30, 100, 'snap']),
        erased: keys([frame + 3, 0], [frame + GLOW - 2, 96, 'out']),
      }),
      path(rays(at, reach * 0.06, reach * 0.55, 10, 9), {
        stroke: white,
        strokeWidth: keys([frame, 2.5], [frame + GLOW, 0.6]),
        drawn: keys([frame, 4], [frame + 22, 100, 'snap']),
        erased: keys([frame + 2, 0], [frame + GLOW - 14, 96, 'out']),
      }),
    ],
    {
      from: frame,
      until: frame + GLOW,
      move: keys<Point>([frame, [0, 0]], [frame + GLOW, [0, reach * 0.22], 'in']),
      opacity: keys([frame + GLOW - 20, 100], [frame + GLOW - 1, 0]),
    },
  );

/** Rockets over the whole height of a phone, for three seconds. */
export const fireworks: Artwork = {
  name: 'fireworks',
  width: WIDTH,
  height: HEIGHT,
  frames: 180,
  layers: ROCKETS.flatMap((rocket, index) => [trail(rocket, index), burst(rocket, index)]),
};
