// "ty" stands first in every item: the phone's reader skips whatever comes before it.
import { type Motion, type Moving, plain, type Point, property, transform } from './motion';
import { readOutlines } from './outlines';

export interface Look extends Motion {
  /** "#RRGGBB" */
  fill?: Moving<string>;
  stroke?: Moving<string>;
  strokeWidth?: Moving<number>;
  /** Per cent of the line that is drawn so far, and that is rubbed out again from its start. */
  drawn?: Moving<number>;
  erased?: Moving<number>;
}

export type Shape = ReturnType<typeof paint>;

/**
 * The outline itself stands still; only the look can move. Text with several M commands gives
 * several outlines that share one look.
 */
export function path(text: string, look: Look): Shape {
  return paint(
    readOutlines(text).map((outline) => ({ ty: 'sh', ks: { a: 0, k: outline } })),
    look,
  );
}

export function circle(centre: Point, radius: Moving<number>, look: Look): Shape {
  // An ellipse is stored by its width and height, so radius 12 becomes [24, 24].
  const s = property(radius, (r) => [2 * r, 2 * r]);
  return paint([{ ty: 'el', d: 1, p: plain(centre), s }], look);
}

export function box(centre: Point, size: Moving<Point>, cornerRadius: number, look: Look): Shape {
  return paint(
    [{ ty: 'rc', d: 1, p: plain(centre), s: plain(size), r: plain(cornerRadius) }],
    look,
  );
}

const ROUND = 2;

/**
 * The order of the items matters: the trim follows the outlines it cuts, the stroke precedes the
 * fill and so lies on top of it, and the transform closes the group.
 */
function paint(outlines: object[], look: Look) {
  const { fill, stroke, strokeWidth = 1, drawn, erased } = look;
  const it = [...outlines];
  // Either one is enough for a trim; the other then defaults to the line's own start or end.
  if (drawn !== undefined || erased !== undefined)
    it.push({ ty: 'tm', s: plain(erased ?? 0), e: plain(drawn ?? 100), o: plain(0), m: 1 });
  if (stroke)
    it.push({ ty: 'st', ...ink(stroke), w: plain(strokeWidth), lc: ROUND, lj: ROUND, ml: 4 });
  if (fill) it.push({ ty: 'fl', ...ink(fill), r: 1 });
  it.push({ ty: 'tr', ...transform(look) });
  return { ty: 'gr', it };
}

const ink = (colour: Moving<string>) => ({ c: property(colour, toChannels), o: plain(100) });

/**
 * Red, green, blue and a full alpha from 0 to 1: "#FF8000" gives [1, 0.502, 0, 1]. A short "#fff"
 * would give NaN for blue.
 */
const toChannels = (hex: string) => [
  ...[1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255),
  1,
];
