import { around, box, circle, keys, layer, path, type Point, through } from '../vocabulary';

/** The canvas of the gift's animations. */
export const SIZE = { width: 240, height: 240 };

/** Where the box stands: its turns and squashes go about this point. */
export const FOOT: Point = [120, 178];

export const YELLOW = '#FFCE4B';
export const AMBER = '#FFBA00';
export const WHITE = '#FFFFFF';
export const RED = '#E0342F';
export const GREEN = '#1FA64A';
const DARK_RED = '#B3201F';
const LIGHT_RED = '#F2564D';
const DARK_GREEN = '#147A35';
const LIGHT_GREEN = '#4CCB70';

/** A star of four long points. */
export function sparkle(centre: Point, reach: number): string {
  const corners = [0, 90, 180, 270].flatMap((angle) => [
    around(centre, reach, angle),
    around(centre, reach * 0.256, angle + 45),
  ]);
  return `${through(...corners)}Z`;
}

const DOTS: Point[] = [
  [82, 128],
  [94, 160],
  [150, 126],
  [160, 150],
  [146, 168],
];
const STARS: Point[] = [
  [96, 140],
  [80, 166],
  [158, 136],
  [142, 150],
];

/** 96 by 66, with its ribbon and a pattern in gold. */
export const body = [
  box([120, 145], [96, 66], 5, { fill: RED }),
  path('M157 112H163A5 5 0 0 1 168 117V173A5 5 0 0 1 163 178H157Z', { fill: DARK_RED }),
  ...DOTS.map((at) => circle(at, 1.8, { fill: YELLOW })),
  ...STARS.map((at) => path(sparkle(at, 5), { fill: YELLOW })),
  box([120, 145], [18, 66], 0, { fill: GREEN }),
  box([126.5, 145], [5, 66], 0, { fill: DARK_GREEN }),
];

/** What the lid throws on the body. */
export const lidShadow = [path('M72 116H168V122H72Z', { fill: '#7C1213' })];

/** 112 by 26, with the bow on it. */
export const lid = [
  box([120, 103], [112, 26], 5, { fill: RED }),
  path('M69 90H171A5 5 0 0 1 175.6 93.5H64.4A5 5 0 0 1 69 90Z', { fill: LIGHT_RED }),
  path('M164 93.5H175.8A5 5 0 0 1 176 95V111A5 5 0 0 1 171 116H164Z', { fill: DARK_RED }),
  box([120, 103], [22, 26], 0, { fill: GREEN }),
  box([128, 103], [6, 26], 0, { fill: DARK_GREEN }),
  path('M118 88C104 92 96 97 88 96L94 90L88 85C99 85 108 84 118 84Z', { fill: DARK_GREEN }),
  path('M122 88C136 92 144 97 152 96L146 90L152 85C141 85 132 84 122 84Z', { fill: DARK_GREEN }),
  path('M120 86C106 90 88 88 88 74C88 60 108 64 120 86Z', { fill: GREEN }),
  path('M120 86C134 90 152 88 152 74C152 60 132 64 120 86Z', { fill: GREEN }),
  path('M115 83C106 83 95 81 95 75C95 69 107 73 115 83Z', { fill: DARK_GREEN }),
  path('M125 83C134 83 145 81 145 75C145 69 133 73 125 83Z', { fill: DARK_GREEN }),
  box([120, 84], [15, 13], 5, { fill: LIGHT_GREEN }),
];

const CYCLE = 144;
const LIT = 84;

interface Twinkle {
  at: Point;
  reach: number;
  colour: string;
  /** The frame on which it lights up for the first time. */
  start: number;
}

const TWINKLES: Twinkle[] = [
  { at: [38, 92], reach: 13, colour: YELLOW, start: 4 },
  { at: [204, 76], reach: 15, colour: WHITE, start: 30 },
  { at: [52, 40], reach: 9, colour: WHITE, start: 58 },
  { at: [184, 34], reach: 11, colour: YELLOW, start: 84 },
  { at: [212, 140], reach: 9, colour: YELLOW, start: 112 },
];

/** Stars around the box, each lit once in 2.4 s, as often as there is time to the end. */
export const twinkles = (frames: number) =>
  TWINKLES.map(({ at, reach, colour, start }, index) => {
    const rounds = Math.floor((frames - start - LIT) / CYCLE) + 1;
    const starts = Array.from({ length: rounds }, (_, round) => start + round * CYCLE);
    const flare = keys<number>(
      ...starts.flatMap((frame) => [
        [frame, 0] as const,
        [frame + LIT / 2, 100] as const,
        [frame + LIT, 0] as const,
      ]),
    );
    return layer(`star ${index}`, [path(sparkle(at, reach), { fill: colour })], {
      pivot: at,
      from: start,
      scale: flare,
      opacity: flare,
      turn: keys<number>(
        ...starts.flatMap((frame) => [[frame, -30] as const, [frame + LIT, 0] as const]),
      ),
    });
  });
