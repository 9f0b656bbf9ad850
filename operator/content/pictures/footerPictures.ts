/*
 * Draws the footer's logos and icons as SVG strings and keeps them by file name without the
 * ending. Small helpers put a mark on its frame: a partner's mark above a name, a payment mark on
 * a light tile, an award between laurels, a network's icon in grey outline. Everything is drawn
 * once, on loading, so the helpers written as constants must stand above `FOOTER_PICTURES`.
 */
import { times } from '../../frame/numbers';
import { WHITE, YELLOW } from './colours';
import { label, outline, RING, SHIELD, STAR, svg, TROPHY } from './svg';

/** Logos are 16:9, on the icons' height of 24. */
const WIDE = 42.7;
const MIDDLE = WIDE / 2;
const NAVY = '#011420';
const GREY = '#ADC9DA';

/**
 * The transforms work from right to left: the centre of a 24 by 24 icon goes to the origin, is
 * scaled there and then moved into place. At scale 0.66 and `centreY` 8.5 the icon covers y 0.6 to
 * 16.4.
 */
const placed = (shapes: string, scale: number, centreY: number) =>
  `<g transform="translate(${MIDDLE} ${centreY}) scale(${scale}) translate(-12 -12)">${shapes}</g>`;

const partner = (mark: string, name: string) =>
  svg(placed(mark, 0.66, 8.5) + label(name, MIDDLE, 22.5, 4.4, WHITE), WIDE);

const paymentTile = (shapes: string) =>
  svg(`<rect width="${WIDE}" height="24" rx="4" fill="${WHITE}"/>${shapes}`, WIDE);

const network = (lines: string) => svg(outline(lines, GREY));

function laurelled(lines: string) {
  // Seven leaves climb the left side, turned by 28 to 130 degrees from the bottom.
  const leaves = times(
    7,
    (leaf) =>
      `<g transform="rotate(${28 + leaf * 17} ${MIDDLE} 11.5)"><path d="M${MIDDLE} 21.5q-1.2-2.4-3.6-1.9q1 2 3.6 1.9q-2.4-.2-3 2.1q2.2.3 3-2.1z" fill="${YELLOW}"/></g>`,
  ).join('');
  // Turns x into 42.7 - x, which makes the right side and leaves the middle where it is.
  const mirrored = `<g transform="translate(${WIDE}) scale(-1 1)">${leaves}</g>`;
  return svg(leaves + mirrored + placed(outline(lines, WHITE), 0.46, 11.5), WIDE);
}

export const FOOTER_PICTURES: Record<string, string> = {
  club: partner(
    `<path d="${SHIELD}" fill="#1B64D1" stroke="${WHITE}"/><path d="M13.5 4.5L8 13h3.5l-1 6.5L16 11h-3.5z" fill="${YELLOW}"/>`,
    'GROM 1921',
  ),
  league: partner(
    `<path d="${RING}" fill="#F58B2E"/>${outline('M12 2.5v19M2.5 12h19M5.3 5.3c3.7 3.7 3.7 9.7 0 13.4M18.7 5.3c-3.7 3.7-3.7 9.7 0 13.4', NAVY)}`,
    'BASKET LIGA',
  ),
  run: partner(
    `<path d="M0 20L9 4l5 9 3-4 7 11z" fill="#30CB49"/><path d="M9 4l2.8 5-2.6 1.5L6.2 9z" fill="${WHITE}"/>`,
    'BIEG SZCZYTÓW',
  ),
  cup: laurelled(TROPHY),
  star: laurelled(STAR),
  blik: paymentTile(label('BLIK', MIDDLE, 16.3, 12, NAVY)),
  card: paymentTile(placed(outline('M2 5h20v14H2zM2 10h20M5.5 15h4', '#1B64D1'), 0.9, 12)),
  bank: paymentTile(
    placed(outline('M3 9l9-6 9 6zM6 12v6M10 12v6M14 12v6M18 12v6M3 21h18', NAVY), 0.8, 12),
  ),
  wallet: paymentTile(
    placed(outline('M3 7h18v13H3zM3 7l14-4v4M21 11h-6v5h6', '#15AA2C'), 0.85, 12),
  ),
  photos: network('M2 7h5l2-3h6l2 3h5v13H2zM12 9.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 1 0 0-7z'),
  videos: network(`${RING}M10 8.5v7l5.5-3.5z`),
  forum: network('M3 4h18v13H11l-5 4v-4H3zM7.5 8.5h9M7.5 12.5h6'),
};
