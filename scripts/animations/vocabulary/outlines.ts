import type { Point } from './motion';

/** A line through `v`ertices; the handles `i`n and `o`ut are relative to their vertex. */
interface Outline {
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

const ARGUMENT_COUNTS: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, A: 7, Z: 0 };
const NO_HANDLE: Point = [0, 0];

/** The point at a distance from a centre; 0 degrees is to the right, 90 is down. */
export function around([x, y]: Point, distance: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [x + distance * Math.cos(angle), y + distance * Math.sin(angle)];
}

/** Path text of straight lines through the points. */
export const through = (...points: Point[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(3)} ${y.toFixed(3)}`).join('L')}`;

/** Reads SVG path text: M, L, H, V, C, Z and circular A, in capitals or relative. */
export function readOutlines(text: string): Outline[] {
  const outlines: Outline[] = [];
  let pen: Point = [0, 0];

  for (const { command, isRelative, values } of readCommands(text)) {
    const [left, top] = isRelative ? pen : [0, 0];
    const point = (at: number): Point => [left + values[at]!, top + values[at + 1]!];
    if (command === 'M') outlines.push({ c: false, v: [point(0)], i: [NO_HANDLE], o: [NO_HANDLE] });

    const outline = outlines.at(-1)!;
    if (command === 'L') extend(outline, point(0));
    if (command === 'H') extend(outline, [left + values[0]!, pen[1]]);
    if (command === 'V') extend(outline, [pen[0], top + values[0]!]);
    if (command === 'C') extend(outline, point(4), minus(point(0), pen), minus(point(2), point(4)));
    if (command === 'A') extendByArc(outline, point(5), values[0]!, !!values[3], !!values[4]);
    if (command === 'Z') outline.c = true;
    pen = outline.v.at(outline.c ? 0 : -1)!;
  }
  return outlines;
}

function* readCommands(text: string) {
  for (const [, letter = '', rest = ''] of text.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toUpperCase();
    const count = ARGUMENT_COUNTS[command];
    if (count === undefined) throw new Error(`The path command "${letter}" is not supported.`);
    const numbers = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    do yield { command, isRelative: letter !== command, values: numbers.splice(0, count) };
    while (numbers.length > 0);
  }
}

const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];

function extend(outline: Outline, to: Point, leaving = NO_HANDLE, arriving = NO_HANDLE) {
  outline.o.splice(-1, 1, leaving, NO_HANDLE);
  outline.v.push(to);
  outline.i.push(arriving);
}

/** A Bézier curve follows a circle well for a quarter turn, so the arc is cut into such pieces. */
function extendByArc(outline: Outline, to: Point, r: number, isLong: boolean, clockwise: boolean) {
  const from = outline.v.at(-1)!;
  const [dx, dy] = minus(to, from);
  const direction = clockwise ? 1 : -1;
  const short = 2 * toDegrees(Math.asin(Math.min(1, Math.hypot(dx, dy) / 2 / r)));
  const sweep = direction * (isLong ? 360 - short : short);
  const start = toDegrees(Math.atan2(dy, dx)) - sweep / 2 - direction * 90;
  const centre = around(from, -r, start);

  const pieces = Math.ceil(Math.abs(sweep) / 90);
  const step = sweep / pieces;
  const reach = (4 / 3) * r * Math.tan((step * Math.PI) / 720);
  for (let piece = 0; piece < pieces; piece++) {
    const [begin, end] = [start + piece * step, start + (piece + 1) * step];
    const leaving = around(NO_HANDLE, reach, begin + 90);
    extend(outline, around(centre, r, end), leaving, around(NO_HANDLE, reach, end - 90));
  }
}

const toDegrees = (radians: number) => (radians * 180) / Math.PI;
