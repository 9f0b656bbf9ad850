/*
 * Draws the vectors for a player's card. Folder and name choose between a faint emblem of the
 * sport, found by its id, two slanted name labels and a numeral read from the name itself.
 */
import { SPORTS } from '../../offer/catalogue/sports';
import { NAVY, YELLOW } from './colours';
import { glyph, svg } from './svg';

/** The drawings on a player's card: the sport's emblem, the two name labels, its number. */
export function playerCardDrawing(folder: string, name: string) {
  if (folder.endsWith('/card-backgrounds')) return emblem(name);
  if (name === 'first-name-label-bg') return nameLabel(116, 'M0 0h116l-8 26H0z', 'M0 25h108');
  if (name === 'last-name-label-bg') return nameLabel(119, 'M8 0h111v26H0z', 'M0 25h119');
  return numeral(Number(name));
}

function emblem(sportId: string) {
  // An id missing from the catalogue gets the general icon.
  const icon = Object.values(SPORTS).find(({ id }) => id === sportId)?.icon ?? 'all-sports';
  return svg(`<g opacity=".16">${glyph(icon, false)}</g>`);
}

function nameLabel(width: number, shape: string, underline: string) {
  return svg(
    `<path d="${shape}" fill="${NAVY}" fill-opacity=".92"/><path d="${underline}" stroke="${YELLOW}" stroke-width="2"/>`,
    width,
    26,
  );
}

/** It keeps to the lower left corner, beside the last name. */
function numeral(number: number) {
  // A `7` gets a width of 64 and a font of 40, a `1` just 38 with the same font, and `10` gets 112
  // with a font of 26.
  const width = { 1: 38, 10: 112 }[number] ?? 64;
  const face = `font-size="${number < 10 ? 40 : 26}" font-family="Arial,sans-serif" font-weight="900" font-style="italic"`;
  // The stroke is painted first, so it stays behind the fill and does not eat into the digits.
  const ink = `fill="${YELLOW}" stroke="${NAVY}" stroke-width="4" stroke-linejoin="round" paint-order="stroke"`;
  return svg(`<text x="4" y="67" ${face} ${ink}>${number}</text>`, width, 74);
}
