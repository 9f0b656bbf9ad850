/*
 * Builds small pictures as SVG text. Shapes are joined as strings, with `outline` or `label`
 * supplying strokes and letters, and `svg` puts the root element round the result. The pictures
 * sit on a 24 by 24 grid, except for the wide logo. Nothing is kept between calls, so a picture
 * changes only when the name, its colours or the competitor's name do.
 */
import { competitorName } from '../../offer/catalogue/competitors';
import { coloursOf, WHITE, YELLOW } from './colours';

/**
 * Two half circles of radius 9.5, because a single arc that ends where it starts draws nothing. It
 * is closed, so a glyph can append its own lines as long as they begin with `M`.
 */
export const RING = 'M12 2.5a9.5 9.5 0 1 0 0 19a9.5 9.5 0 1 0 0-19z';
export const STAR = 'M12 2.5l2.9 6.1 6.6.9-4.8 4.6 1.2 6.6-5.9-3.2-5.9 3.2 1.2-6.6L2.5 9.5l6.6-.9z';
export const TROPHY =
  'M7 3h10v6a5 5 0 0 1-10 0zM7 5H3c0 4 2 5.5 4.3 5.7M17 5h4c0 4-2 5.5-4.3 5.7M12 14v4M8 21h8l-1-3H9z';

/** Line drawings on a 24 by 24 grid, with the colour of their graphical variant. */
const GLYPHS: Record<string, [colour: string, lines: string]> = {
  soccer: [
    WHITE,
    `${RING}M12 8l3.8 2.8-1.4 4.4H9.6l-1.4-4.4zM12 8V2.5M15.8 10.8L21 9M14.4 15.2l3.2 4.5M9.6 15.2l-3.2 4.5M8.2 10.8L3 9`,
  ],
  tennis: ['#C8E63C', `${RING}M5.3 5.3c4.5 3.5 4.5 9.9 0 13.4M18.7 5.3c-4.5 3.5-4.5 9.9 0 13.4`],
  basketball: [
    '#F58B2E',
    `${RING}M12 2.5v19M2.5 12h19M5.3 5.3c3.7 3.7 3.7 9.7 0 13.4M18.7 5.3c-3.7 3.7-3.7 9.7 0 13.4`,
  ],
  volleyball: [
    '#6FB7FF',
    `${RING}M12 12c-1.5-3-1.5-6.5 0-9.5M12 12c3.3.2 6.4 2 8.2 4.8M12 12c-1.8 2.8-4.9 4.6-8.2 4.7M15.5 3.2c-1 2.5-1 5 1 9.8M7.5 20.3c3.5-1 6-3 8-7.5M3 9c1.5 2.5 3 4.5 5.5 6.3`,
  ],
  'ice-hockey': ['#9FE3F5', 'M19 3l-7.5 14H4v4h9L22 4.5zM16.5 18.5h5V21h-5z'],
  darts: [
    '#F0566A',
    `${RING}M12 6.5a5.5 5.5 0 1 0 0 11a5.5 5.5 0 1 0 0-11zM12 12l8.5-8.5M11.9 12h.2`,
  ],
  golf: [
    '#5FD38D',
    'M10 18V3l9 3.5-9 3.5M7 15.5c-2.5.6-4 1.5-4 2.7 0 1.8 4 3.3 9 3.3s9-1.5 9-3.3c0-1.6-3.3-3-7.5-3.2',
  ],
  esport: [
    '#B48CFF',
    'M7 6h10c3 0 4.5 5 4.5 10 0 3-3 3.5-5.5-.5H8c-2.5 4-5.5 3.5-5.5.5C2.5 11 4 6 7 6zM8 9v4M6 11h4M15.5 12h.1M17.5 10h.1',
  ],
  'virtual-dogs': [
    '#E0B080',
    'M12 12c-3 0-6 4-6 6.5S9 20 12 20s6 1 6-1.5S15 12 12 12zM9 4v3M15 4v3M4 8.5v2.5M20 8.5v2.5',
  ],
  fantasy: ['#3FC5CD', STAR],
  'all-sports': [YELLOW, TROPHY],
  'top-odds': [
    YELLOW,
    'M12 2.5c.5 4 6.5 6.5 6.5 12.5a6.5 6.5 0 0 1-13 0c0-2 .8-3.6 2-4.8.2 1.8 1 2.6 2 2.8-.6-4 0-8 2.5-10.5z',
  ],
  'margin-zero': [
    YELLOW,
    'M19 5L5 19M7 4a3 3 0 1 0 0 6a3 3 0 1 0 0-6zM17 14a3 3 0 1 0 0 6a3 3 0 1 0 0-6z',
  ],
  FavouriteList: [WHITE, STAR],
  FavouriteListActive: [YELLOW, STAR],
  NoEvents: ['#6C8494', 'M4 5h16v16H4zM4 10h16M8 3v4M16 3v4M9.5 13l5 5M14.5 13l-5 5'],
  NoLiveIcon: ['#6C8494', 'M3 6h18v12H3zM8 21h8M10 9.5v5l4.5-2.5zM3 3l18 18'],
};

export const SHIELD = 'M12 1l9.5 3v8c0 5.5-4.5 9-9.5 11-5-2-9.5-5.5-9.5-11V4z';
/**
 * Indexed by the `pattern` that comes with a competitor's colours, so another order here redraws
 * the crests.
 */
const CREST_PATTERNS = [
  'M12 1l9.5 3v2.5h-19V4z',
  'M12 23c-2.5-1-4.9-2.4-6.6-4.3L12 16.5l6.6 2.2c-1.7 1.9-4.1 3.3-6.6 4.3z',
  'M2.5 5.5h19V7h-19zM4 17h16l-1 1.4H5z',
];

export function glyph(name: string, isColoured: boolean) {
  // The exact name goes first; only then is a virtual sport drawn as its real one.
  // "virtual-tennis" has no entry and becomes "tennis", while "virtual-dogs" is found at once. A
  // name unknown both ways gets a bare white ring.
  const [colour, lines] = GLYPHS[name] ??
    GLYPHS[name.replace('virtual-football', 'soccer').replace('virtual-tennis', 'tennis')] ?? [
      WHITE,
      RING,
    ];
  return svg(outline(lines, isColoured ? colour : WHITE));
}

export function flag(country: string) {
  const disc = (fill: string) => `<circle cx="12" cy="12" r="12" fill="${fill}"/>`;
  if (country === 'Poland')
    return svg(`${disc(WHITE)}<path d="M0 12a12 12 0 0 0 24 0z" fill="#DC143C"/>`);
  // The bars are 4.5 wide, and 2.25 off the centre the disc's edge lies at about .21, so they run
  // from .2 to 23.8 to keep their corners from sticking out.
  if (country === 'England')
    return svg(
      `${disc(WHITE)}<path d="M12 .2v23.6M.2 12h23.6" stroke="#CE1124" stroke-width="4.5"/>`,
    );
  if (country === 'International')
    return svg(
      disc('#1B64D1') + outline(`${RING}M2.5 12h19M12 2.5c-6 5-6 14 0 19 6-5 6-14 0-19`, WHITE),
    );
  const { main, trim } = coloursOf(country);
  // The band covers y 8 to 16. Four units off the centre the disc reaches √(144 − 16) ≈ 11.3 to
  // either side, hence x from .7 to 23.3, with arcs of radius 12 following the edge.
  return svg(`${disc(main)}<path d="M.7 8a12 12 0 0 0 0 8h22.6a12 12 0 0 0 0-8z" fill="${trim}"/>`);
}

export function crest(competitorId: string) {
  const { main, trim, pattern } = coloursOf(competitorId);
  // "Red Star" gives "RS". A competitor without a name gives one empty word, and so a crest
  // without letters.
  const initials = (competitorName(competitorId) ?? '').split(' ').map((word) => word.charAt(0));
  // Later shapes cover earlier ones: the pattern must follow the shield, and the letters both.
  return svg(
    `<path d="${SHIELD}" fill="${main}" stroke="${trim}" stroke-linejoin="round"/>` +
      `<path d="${CREST_PATTERNS[pattern]}" fill="${trim}"/>` +
      label(initials.join(''), 12, 14.8, 8, WHITE),
  );
}

export function logo() {
  const letters =
    'M12 13v59M41 32L13 55M25 46l18 26M58 52h39a20 20 0 1 0-6 14.3M116 13v59M133 32l17 40 17-40' +
    'M219 52a20 20 0 1 0-40 0a20 20 0 1 0 40 0M219 32v40M239 32v40M239 52a20 20 0 0 1 20-20h2';
  const pen = 'fill="none" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"';
  const ball = `<circle cx="294" cy="52" r="20" stroke="${YELLOW}"/>`;
  // The letters are drawn on a larger grid: 24 / .279 is about 86 high and 91 / .279 about 326
  // wide. The ball ends at 294 + 20 + 5.5 = 319.5 with its stroke, just inside.
  return svg(
    `<g transform="scale(.279)" ${pen}><path d="${letters}" stroke="${WHITE}"/>${ball}</g>`,
    91,
  );
}

/** For every other file: its name on a colour made from it. */
export function placard(name: string) {
  const text = name.replace(/[^\w -]/g, '').slice(0, 14);
  // Up to three characters stay at 12; beyond that the size shrinks so that size times length
  // remains 36, as with 6 characters at size 6.
  const size = Math.min(12, 36 / Math.max(text.length, 1));
  return svg(
    `<rect width="24" height="24" rx="5" fill="${coloursOf(name).main}"/>${label(text, 12, 12 + size / 3, size, WHITE)}`,
  );
}

export function svg(shapes: string, width = 24, height = 24) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;
}

/**
 * Round caps turn a stroke of almost no length, such as `h.1`, into a dot.
 */
export function outline(lines: string, colour: string) {
  return `<path d="${lines}" fill="none" stroke="${colour}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`;
}

/**
 * `x` is the middle of the text but `y` its baseline, which is why callers pass a `y` below the
 * centre.
 */
export function label(text: string, x: number, y: number, size: number, colour: string) {
  return `<text x="${x}" y="${y}" font-size="${size}" font-family="Arial,sans-serif" font-weight="700" text-anchor="middle" fill="${colour}">${text}</text>`;
}
