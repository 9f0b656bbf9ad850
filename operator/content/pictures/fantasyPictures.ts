// Fantasy's pictures, in its teal. Vectors whatever their file's ending: browser and phone both go
// by what they are sent.
import { times } from '../../frame/numbers';
import { ball, nightScene } from './bannerPictures';
import { NAVY, WHITE, YELLOW } from './colours';
import { label, SHIELD, STAR, svg } from './svg';

const DEEP = '#0A191A';
const TEAL = '#1FA7AE';

/**
 * Keys are file names without their endings. The values are functions, so a picture is drawn when
 * it is asked for and not on loading.
 */
const PICTURES: Record<string, () => string> = {
  Banner: () => nightScene(TEAL, ball(246, 62, 27) + stars(), '0 18 290 108'),
  // This cut-out shows x 130 to 290 and y 30 to 120 of the scene, at 480 by 270 pixels, so a motif
  // has to lie within it.
  Classic: () => nightScene('#B8860B', trophy(), '130 30 160 90'),
  Derby: () => nightScene('#D7263D', rivals(), '130 30 160 90'),
  Players: () => nightScene('#1B64D1', player(), '130 30 160 90'),
  ListEventBg: () => ground(396, 126, rays(66, 70) + rays(330, 70) + slashes(198, 126)),
  EventBg: () => ground(139, 120, rays(70, 56)),
  Timer: () => ground(412, 60, slashes(8, 60) + slashes(404, 60)),
  'first-name-label-bg': () => nameLabel(YELLOW),
  'last-name-label-bg': () => nameLabel(TEAL),
};

export function fantasyPicture(name: string) {
  // An unknown name gives `undefined`, on which the painter goes on to its other rules.
  return PICTURES[name]?.();
}

function stars() {
  // `gold` comes from `nightScene`, so stars belong in such a scene and not on a `ground`.
  const star = (x: number, y: number, scale: number) =>
    `<path d="${STAR}" transform="translate(${x} ${y}) scale(${scale})" fill="url(#gold)"/>`;
  return star(196, 30, 0.75) + star(178, 46, 0.42) + star(270, 88, 0.5);
}

function trophy() {
  return `<g transform="translate(258 76)"><path d="M-16-24h-10c0 16 6 21 15 23M16-24h10c0 16-6 21-15 23" fill="none" stroke="${YELLOW}" stroke-width="3.5"/>
    <path d="M-18-32h36v14C18-2 10 6 4 8v12l8 5h-24l8-5V8c-6-2-14-10-14-26z" fill="url(#gold)"/><rect x="-16" y="25" width="32" height="9" rx="2" fill="${NAVY}"/></g>`;
}

function rivals() {
  const shield = (x: number, y: number, fill: string) =>
    `<g transform="translate(${x} ${y}) scale(1.9)"><path d="${SHIELD}" fill="${fill}" stroke="${WHITE}"/><path d="${STAR}" transform="translate(6 5) scale(.5)" fill="${WHITE}"/></g>`;
  return shield(218, 40, '#1B64D1') + shield(242, 64, '#D7263D');
}

/** From behind, the number on the back. */
function player() {
  return `<g transform="translate(264 82) scale(.9)"><path d="M-29 4l-2 38h9l3-36zM29 4l2 38h-9l-3-36zM-5-26h10v10H-5z" fill="#C98B62"/><ellipse cy="-32" rx="9" ry="11" fill="#3A2415"/>
    <path d="M-7-19L-25-12-32 10-19 13-18 42H18L19 13 32 10 25-12 7-19Q0-16-7-19z" fill="#B81C30"/>${label('10', 0, 30, 22, YELLOW)}</g>`;
}

/** Dark enough for white text anywhere on it. */
function ground(width: number, height: number, shapes: string) {
  // `light` is defined here for `rays`, so rays have to be drawn inside a ground. The shapes come
  // after the rectangle, which would otherwise cover them.
  return svg(
    `<defs><radialGradient id="light"><stop stop-color="${TEAL}" stop-opacity=".7"/><stop offset="1" stop-color="${TEAL}" stop-opacity="0"/></radialGradient>
    <linearGradient id="ground" x2="0" y2="1"><stop stop-color="#17474A"/><stop offset="1" stop-color="${DEEP}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#ground)"/>${shapes}`,
    width,
    height,
  );
}

function rays(x: number, y: number) {
  // A beam is 34 wide at a distance of 150, about 13 degrees, so turning by 30 leaves gaps of
  // about 17 degrees between them.
  const beams = times(
    12,
    (index) => `<path d="M0 0l150-17v34z" transform="rotate(${index * 30})"/>`,
  );
  return `<g transform="translate(${x} ${y})"><circle r="85" fill="url(#light)"/><g fill="${TEAL}" opacity=".09">${beams.join('')}</g></g>`;
}

function slashes(x: number, height: number) {
  // Moving by half the height before and after the skew makes the band lean about its middle, so
  // it stays centred on `x`. At height 126 its top shifts about 20 to the right and its foot as
  // far to the left.
  return `<g transform="translate(${x} ${height / 2}) skewX(-18) translate(0 ${-height / 2})"><path d="M-26 0h52v${height}h-52z" fill="${DEEP}" opacity=".55"/>
    <path d="M-29 0v${height}M29 0v${height}" stroke="${TEAL}" stroke-width="1.5" opacity=".6"/></g>`;
}

function nameLabel(edge: string) {
  // Both slanted sides move 8 over the height of 26, and the coloured edges follow them, 4 wide.
  return svg(
    `<path d="M8 0h108l-8 26H0z" fill="${DEEP}" fill-opacity=".92"/><path d="M8 0h4L4 26H0zM112 0h4l-8 26h-4z" fill="${edge}"/>`,
    116,
    26,
  );
}
