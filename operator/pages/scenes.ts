/*
 * Draws animated sports scenes as SVG text: a football pitch, a broadcast built on that pitch, a
 * court and a race track. The motion is declared in the SVG itself, so the scenes need no script
 * to run. All coordinates belong to the one view box in `scene`, 344 wide and 196 high.
 */
import { WHITE, YELLOW } from '../content/pictures/colours';
import { times } from '../frame/numbers';

/**
 * The label goes into a quoted attribute as it is, so it must not hold a double quote.
 */
const scene = (label: string, ground: string, drawing: string) =>
  `<svg viewBox="0 0 344 196" role="img" aria-label="${label}" style="background: ${ground}">${drawing}</svg>`;

const lines = (path: string) =>
  `<path d="${path}" fill="none" stroke="${WHITE}" stroke-opacity=".7" stroke-width="1.5"/>`;

/**
 * The motion carries the shape's origin along the path, so shapes must be drawn around 0,0. The
 * paths passed in are closed, which lets the loop restart without a jump.
 */
const moving = (shape: string, path: string, seconds: number) =>
  `<g>${shape}<animateMotion path="${path}" dur="${seconds}s" repeatCount="indefinite"/></g>`;

export function pitch(label: string) {
  const stripes = times(
    5,
    (i) => `<rect x="${12 + i * 64}" width="32" height="196" fill="#17693F"/>`,
  );
  // The centre circle ends .01 beside its start, because SVG draws nothing for an arc whose two
  // ends are the same point.
  const chalk = lines(
    'M12 12H332V184H12ZM172 12V184M172 70a28 28 0 1 0 .01 0M12 50H62V146H12M332 50H282V146H332M12 76H30V120H12M332 76H314V120H332',
  );
  const ball = `<circle r="11" fill="${YELLOW}" opacity=".3"/><circle r="5" fill="${YELLOW}"/>`;
  const play = 'M172 98L220 40L290 60L318 100L210 150L110 160L44 110L120 50Z';
  return scene(label, '#125C36', stripes.join('') + chalk + moving(ball, play, 14));
}

/** A match on television: it fills its frame, whatever its shape, and wears the station's mark. */
export function broadcast(label: string) {
  // This style stands in the body, after the page's own, so its rules win over the equally
  // specific ones for `main` and `svg`.
  const fill = 'main { padding: 0 } svg { height: 100vh; border-radius: 0 }';
  const mark =
    'position: fixed; top: 10px; right: 10px; padding: 1px 8px; border-radius: 4px; background: #C4162A';
  return `<style>${fill}</style>${pitch(label)}<b style="${mark}">● LIVE</b>`;
}

export function court(label: string) {
  const chalk = lines(
    'M32 26H312V170H32ZM32 44H312M32 152H312M98 44V152M246 44V152M98 98H246M172 16V180',
  );
  const rally = moving(`<circle r="4" fill="${YELLOW}"/>`, 'M36 60L308 140L40 130L304 56Z', 5);
  return scene(label, '#1B4F8F', chalk + rally);
}

const JACKETS = ['#D7263D', '#1B64D1', '#F4F7FA', '#20262B', '#E2661A', '#12894F'];

export function track(label: string) {
  // Two straights from x 98 to 246 are joined by half circles around y 98. For r = 66 the lower
  // straight lies at y 164 and the upper one at y 32, and ovals of other radii share the same
  // centre.
  const oval = (r: number) =>
    `M172 ${98 + r}H246a${r} ${r} 0 0 0 0 ${-2 * r}H98a${r} ${r} 0 0 0 0 ${2 * r}Z`;
  // A stroke of 46 around radius 66 covers 43 to 89, exactly the radii of the two white lines
  // drawn below.
  const sand = `<path d="${oval(66)}" fill="none" stroke="#B98B54" stroke-width="46"/>`;
  const runners = JACKETS.map((colour, lane) => {
    const ink = colour === WHITE ? '#000' : '#fff';
    const jacket = `<circle r="7" fill="${colour}"/><text y="3.5" font-size="10" text-anchor="middle" fill="${ink}">${lane + 1}</text>`;
    // The lanes have radii from 51 to 81, so jackets of radius 7 stay on the sand. A lap takes
    // from 9 seconds in the first lane to 10.25 in the last, which makes the runners drift apart.
    return moving(jacket, oval(51 + lane * 6), 9 + ((lane * 7) % 6) * 0.25);
  });
  return scene(
    label,
    '#125C36',
    sand + lines(`${oval(43)}${oval(89)}M172 141V187`) + runners.join(''),
  );
}
