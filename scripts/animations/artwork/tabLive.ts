/*
 * Draws a dot with a pair of arcs on either side. The resting arcs shrink and are gone by frame 8;
 * new outer arcs start at 9 and inner ones at 15, while the dot swells and shrinks above them. The
 * enclosing scene cuts off what grows past the canvas.
 */
import { around, type Artwork, circle, keys, layer, path, type Point, scene } from '../vocabulary';
import { ACTIVE, RESTING, turning } from './tabInk';

const CENTRE: Point = [12, 12];
const SIDES = { right: 0, left: 180 };

/**
 * Spans 88 degrees around `middle`, hence the large-arc flag 0: radius 10.6 and middle 0 give a
 * curve from about (19.6, 4.6) to (19.6, 19.4).
 */
function arc(radius: number, middle: number) {
  const [from, to] = [-44, 44].map((angle) => around(CENTRE, radius, middle + angle).join(' '));
  return `M${from}A${radius} ${radius} 0 0 1 ${to}`;
}

/** The resting waves are drawn into the dot. */
const fading = (side: string, middle: number) =>
  layer(
    `resting waves ${side}`,
    [6.4, 10.6].map((radius) => path(arc(radius, middle), { stroke: RESTING, strokeWidth: 1.8 })),
    { pivot: CENTRE, scale: keys([0, 100], [8, 30, 'in']), opacity: keys([3, 100], [8, 0]) },
  );

/**
 * The wave grows from a quarter of its radius, and `from` hides it until its first key. The inner
 * one overshoots; the outer one glides to its end.
 */
const sent = (name: string, radius: number, middle: number, frame: number) =>
  layer(name, [path(arc(radius, middle), { stroke: ACTIVE, strokeWidth: 2.1 })], {
    pivot: CENTRE,
    from: frame,
    scale: keys([frame, 25], [frame + 18, 100, radius < 10 ? 'spring' : 'snap']),
  });

/** A transmitter takes a breath and sends out two waves. */
export const tabLive: Artwork = {
  name: 'tab-live',
  width: 24,
  height: 24,
  frames: 35,
  layers: [
    scene('transmitter', [
      layer('ripple', [circle(CENTRE, keys([8, 2], [28, 12, 'snap']), { fill: ACTIVE })], {
        from: 8,
        opacity: keys([8, 60], [28, 0]),
      }),
      ...Object.entries(SIDES).flatMap(([side, middle]) => [
        fading(side, middle),
        sent(`outer wave ${side}`, 10.6, middle, 9),
        sent(`inner wave ${side}`, 6.4, middle, 15),
      ]),
      layer('dot', [
        circle(CENTRE, keys([0, 2.4], [8, 4.4], [15, 2], [30, 3, 'spring']), {
          fill: turning(RESTING, ACTIVE, 0),
        }),
      ]),
    ]),
  ],
};
