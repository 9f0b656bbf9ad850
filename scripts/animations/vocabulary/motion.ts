export type Point = readonly [x: number, y: number];

/** The two handles of a cubic Bézier curve, as in CSS. */
const EASINGS = {
  linear: [0, 0, 1, 1],
  smooth: [0.45, 0, 0.25, 1],
  /** Speeds up, like a ball that falls. */
  in: [0.33, 0, 0.67, 0.33],
  /** Slows down, like a ball that rises. */
  out: [0.33, 0.67, 0.67, 1],
  /** Starts at once and glides to its end. */
  snap: [0.16, 1, 0.3, 1],
  /** Goes too far and comes back. Not for colours, opacity or `drawn`, which have bounds. */
  spring: [0.34, 1.56, 0.64, 1],
} as const;

/** The value at a frame, and how it gets there from the key before ("smooth" unless named). */
export type Key<T> = readonly [frame: number, value: T, easing?: keyof typeof EASINGS];

class Keyframes<T> {
  constructor(readonly list: readonly Key<T>[]) {}
}

export type Moving<T> = T | Keyframes<T>;

export function keys<const T>(...list: Key<T>[]): Keyframes<T> {
  list.forEach(([frame], index) => {
    if (frame <= (list[index - 1]?.[0] ?? -1)) throw new Error(`Frame ${frame} is out of order.`);
  });
  return new Keyframes(list);
}

/** A still or moving value as the document holds it. */
export function property<T>(value: Moving<T>, encode: (value: T) => number | readonly number[]) {
  if (!(value instanceof Keyframes)) return { a: 0, k: encode(value) };
  const k = value.list.map(([t, at], index) => {
    const key = { t, s: [encode(at)].flat() };
    const next = value.list[index + 1];
    if (!next) return key;
    const [x1, y1, x2, y2] = EASINGS[next[2] ?? 'smooth'];
    return { ...key, o: { x: x1, y: y1 }, i: { x: x2, y: y2 } };
  });
  return { a: 1, k };
}

export const plain = (value: Moving<number | Point>) => property(value, (at) => at);

export interface Motion {
  /** The point about which it turns and scales. */
  pivot?: Point;
  /** How far it is from where it was drawn. */
  move?: Moving<Point>;
  /** Per cent: one figure, or width and height. */
  scale?: Moving<number | Point>;
  /** Degrees, clockwise. */
  turn?: Moving<number>;
  /** Per cent. A parent does not hand it down. */
  opacity?: Moving<number>;
}

export function transform(motion: Motion) {
  const { pivot = [0, 0], move = [0, 0], scale = 100, turn = 0, opacity = 100 } = motion;
  return {
    a: plain(pivot),
    p: property<Point>(move, ([x, y]) => [pivot[0] + x, pivot[1] + y]),
    s: property(scale, (size) => (typeof size === 'number' ? [size, size] : size)),
    r: plain(turn),
    o: plain(opacity),
  };
}
