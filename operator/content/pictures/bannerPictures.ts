// The carousel's pictures, 290 by 150. Vectors, so that no flow waits for pixels to be painted; and
// without filters, which the phone's decoder does not know.
import { times } from '../../frame/numbers';
import { createRandom, cycle } from '../../frame/random';
import { NAVY, WHITE, YELLOW } from './colours';
import { crest, label } from './svg';

/**
 * The gradient is defined by `nightScene`, so shapes filled with it need that scene in the same
 * SVG.
 */
const GOLD = 'url(#gold)';
const BRONZE = '#9A5B00';

/**
 * Each motif has the colour of its glow and a function that draws it on call. The ids from the
 * file name are passed to it, though only `match` reads them; its defaults cover a name with fewer
 * than two ids.
 */
const MOTIFS: Record<string, [glow: string, draw: (...ids: string[]) => string]> = {
  freebet: ['#7A3FC4', () => confetti() + ticket(236, 62, 14, '#C98A00') + ticket(226, 88, -14)],
  match: ['#1B64D1', (home = '', away = '') => duel(home, away)],
  'no-margin': ['#0B8FA3', () => ball(250, 112, 26) + zeroPerCent()],
  gift: ['#D7263D', () => confetti() + gift()],
  coins: [
    '#12894F',
    () => stack(200, 122, 4) + stack(258, 120, 8) + stack(228, 134, 6) + coin(222, 50, 22),
  ],
};

/** `cutOut`: the part of the scene to show. */
export function bannerPicture(name: string, cutOut?: string) {
  // `match_12_34` gives the motif `match` with the ids `12` and `34`. A motif's own name therefore
  // cannot hold an underscore.
  const [motif = '', ...ids] = name.split('_');
  const [glow, draw] = MOTIFS[motif] ?? ['#1B64D1', () => ball(230, 80, 40)];
  return nightScene(glow, draw(...ids), cutOut);
}

/** A stadium at night with a motif on the right; the left stays dark for the banner's words. */
export function nightScene(glow: string, motif: string, cutOut = '0 0 290 150') {
  // `cutOut` is an SVG view box: left, top, width, height. The last two times three give the size
  // in pixels, so `0 11 290 128` becomes 870 by 384 and the scene keeps its proportions.
  const [, , width = 0, height = 0] = cutOut.split(' ').map((size) => Number(size) * 3);
  const stops = (...all: [number, string, number?][]) =>
    all
      .map(
        ([at, colour, opacity = 1]) =>
          `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
      )
      .join('');

  // Painting order matters here: the shade darkens the glow and the stadium, while the motif comes
  // after it and keeps its full colours. The shade fades out at 0.7 of the width, about x 203.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${cutOut}"><defs>
    <radialGradient id="glow" cx=".8" cy=".4" r=".8">${stops([0, glow], [1, NAVY])}</radialGradient>
    <radialGradient id="lamp">${stops([0, WHITE], [0.15, WHITE, 0.55], [1, WHITE, 0])}</radialGradient>
    <radialGradient id="round" cx=".35" cy=".3" r=".8">${stops([0.3, NAVY, 0], [1, NAVY, 0.7])}</radialGradient>
    <linearGradient id="beam" x2="0" y2="1">${stops([0, WHITE, 0.25], [1, WHITE, 0])}</linearGradient>
    <linearGradient id="gold" x2=".4" y2="1">${stops([0, '#FFF0B0'], [0.45, YELLOW], [1, '#E08A00'])}</linearGradient>
    <linearGradient id="shade">${stops([0, NAVY, 0.92], [0.4, NAVY, 0.6], [0.7, NAVY, 0])}</linearGradient>
    </defs><rect width="290" height="150" fill="url(#glow)"/>${stadium()}
    <rect width="290" height="150" fill="url(#shade)"/>${motif}</svg>`;
}

function stadium() {
  const random = createRandom(1, 'crowd');
  const crowd = times(260, () => {
    const x = random.between(0, 290);
    // The rows bend upwards to the sides: nothing is taken off at x 145, but about 13 at either
    // edge, since (145 / 40) squared is 13.1.
    const y = random.between(62, 104) - ((x - 145) / 40) ** 2;
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${random.between(0.3, 1).toFixed(1)}" opacity="${random.between(0.1, 0.6).toFixed(1)}"/>`;
  });
  // Stripes begin 56 apart at the horizon and end 100 apart at the lower edge, which gives the
  // pitch its depth.
  const mown = times(7, (index) => `M${index * 56 - 30} 108h28L${index * 100 - 130} 150h-50z`);
  const lamps = [165, 272].map(
    (x) =>
      `<path d="M${x - 5} 10h10l45 125h-130z" fill="url(#beam)"/><circle cx="${x}" cy="10" r="34" fill="url(#lamp)"/>`,
  );
  return `<path d="M0 44Q145 74 290 44V110H0z" fill="${NAVY}" opacity=".45"/><g fill="${WHITE}">${crowd.join('')}</g>
    <path d="M0 108H290V150H0z" fill="#0B5A36"/><path d="${mown.join('')}" fill="#12894F" opacity=".45"/>
    <path d="M0 111H290M205 111l22 39M150 128a64 9 0 1 0 128 0a64 9 0 1 0-128 0" fill="none" stroke="${WHITE}" stroke-width=".7" opacity=".5"/>${lamps.join('')}`;
}

function confetti() {
  const random = createRandom(1, 'confetti');
  return times(26, (index) => {
    // Starts at x 165, so that the paper stays off the words at the left.
    const place = `translate(${random.between(165, 288).toFixed()} ${random.between(4, 140).toFixed()}) rotate(${random.between(0, 180).toFixed()})`;
    return `<rect width="5" height="2.2" transform="${place}" fill="${cycle([YELLOW, WHITE, '#FF6FA5'], index)}" opacity=".85"/>`;
  }).join('');
}

function ticket(x: number, y: number, angle: number, fill = GOLD) {
  const shape = 'M-48-27H48V-7a7 7 0 0 0 0 14V27H-48V7a7 7 0 0 0 0-14z';
  return `<g transform="translate(${x} ${y}) rotate(${angle})"><path d="${shape}" transform="translate(2 4)" fill="${NAVY}" opacity=".45"/><path d="${shape}" fill="${fill}"/>
    <rect x="-37" y="-22" width="74" height="44" rx="3" fill="none" stroke="${BRONZE}" stroke-dasharray="2.5 2"/>${label('FREEBET', 0, -8, 10, NAVY)}${label('20', 0, 17, 27, NAVY)}</g>`;
}

function duel(home: string, away: string) {
  const badge = (id: string, x: number, y: number) =>
    `<g transform="translate(${x} ${y}) scale(2.2)">${crest(id)}</g>`;
  // The skew moves a point left by its y times the tangent of 12 degrees, so at y 62 the label set
  // at 236 lands near 223.
  return `${badge(home, 164, 14)}${badge(away, 230, 44)}<g transform="skewX(-12)">${label('VS', 236, 62, 15, YELLOW)}</g>`;
}

export function ball(x: number, y: number, radius: number) {
  const patches = times(
    5,
    (index) =>
      `<path d="M0-8V-14M0-14l-6.5-4.9A20 20 0 0 1 6.5-18.9z" transform="rotate(${index * 72})"/>`,
  );
  // Drawn with radius 20 and then scaled, so radius 26 means a factor of 1.3. `round` is defined
  // by `nightScene`, which a ball therefore needs around it.
  return `<g transform="translate(${x} ${y}) scale(${radius / 20}) rotate(14)"><circle r="20" fill="${WHITE}"/>
    <g fill="${NAVY}" stroke="${NAVY}" stroke-width=".7"><path d="M0-8l7.6 5.5-2.9 9h-9.4l-2.9-9z"/>${patches.join('')}</g><circle r="20" fill="url(#round)"/></g>`;
}

function zeroPerCent() {
  // Five bronze copies, each one up and left of the last, look like the thickness of the gold
  // figure laid on them at 240, 85.
  const depth = times(5, (step) => label('0%', 245 - step, 90 - step, 72, BRONZE));
  return `<g transform="skewX(-10)">${depth.join('')}${label('0%', 240, 85, 72, GOLD)}</g>`;
}

export function gift() {
  // The two coins stand outside the box's group, in the scene's own coordinates, so moving the
  // gift as a whole takes a group around the result.
  return `<g transform="translate(228 88) rotate(8)"><rect x="-33" y="-8" width="66" height="50" rx="3" fill="#1B64D1"/><rect x="-33" y="-8" width="66" height="9" fill="${NAVY}" opacity=".4"/>
    <rect x="-38" y="-22" width="76" height="17" rx="3" fill="#3F86F0"/><rect x="-7" y="-22" width="14" height="64" fill="${GOLD}"/>
    <path d="M0-24C-10-56-42-40-22-27zM0-24C10-56 42-40 22-27z" fill="none" stroke="${GOLD}" stroke-width="6" stroke-linejoin="round"/></g>${coin(184, 122, 13)}${coin(270, 36, 10)}`;
}

function coin(x: number, y: number, radius: number) {
  return `<g transform="translate(${x} ${y}) scale(${radius / 20}) rotate(-12)"><circle cx="3" cy="1" r="20" fill="${BRONZE}"/><circle r="20" fill="${GOLD}"/>
    <circle r="15.5" fill="none" stroke="${BRONZE}"/>${label('zł', 0, 7, 19, BRONZE)}</g>`;
}

function stack(x: number, bottom: number, count: number) {
  return times(count, (index) => {
    // Coins are painted from the bottom up, 6 apart, each covering part of the one below:
    // `stack(200, 122, 4)` sets them at y 122, 116, 110 and 104.
    const [left, y] = [x + cycle([0, 1.5, -1], index), bottom - index * 6];
    return `<ellipse cx="${left}" cy="${y + 4}" rx="21" ry="7" fill="${BRONZE}"/><ellipse cx="${left}" cy="${y}" rx="21" ry="7" fill="${GOLD}"/>`;
  }).join('');
}
