import { clamp } from '../../frame/numbers';
import { coloursOf, NAVY, WHITE, YELLOW } from './colours';
import { type Pixel, png } from './png';

const GROUNDS: Record<string, string> = {
  soccer: '#12894F',
  tennis: '#B8552B',
  basketball: '#C9782B',
  'ice-hockey': '#3C8FB8',
  volleyball: '#1B64D1',
  default: '#34508C',
};

const STRIPS: Record<string, { height: number; glow: number; streaks: number }> = {
  'top-player-header-bg': { height: 84, glow: 0.75, streaks: 0.95 },
  'top-player-info-bg': { height: 140, glow: 0.5, streaks: 0.12 },
  'top-player-show-more-bg': { height: 64, glow: 0.4, streaks: 0 },
};

export function jersey(competitorId: string) {
  const colours = coloursOf(competitorId);
  const [main, trim] = [pixelOf(colours.main), pixelOf(colours.trim)];
  return png(200, 330, (x, y) => {
    // Each of these is how far the point lies inside a shape, in pixels.
    const side = Math.abs(x - 99.5);
    const shoulders = y - side * 0.28;
    const body = Math.min(58 - side, 326 - y, shoulders);
    const sleeve = Math.min(
      shoulders,
      (y - 17 - (side - 62) * 2) * 0.45,
      112 - y - (side - 58) * 0.45,
    );
    const neck = 24 - Math.hypot(side, y);
    const stripe = [
      Math.sin((side + 8) / 5.2) * 5,
      18 - Math.abs(y - 95),
      14 - Math.abs(x + y * 0.6 - 171),
    ];
    const trimmed = Math.max(neck + 6, Math.min(stripe[colours.pattern] ?? 0, body));
    const [red, green, blue] = mix(mix(main, trim, trimmed), pixelOf(NAVY), side / 400 + y / 1600);
    return [red, green, blue, 255 * clamp(Math.min(Math.max(body, sleeve), -neck), 0, 1)];
  });
}

/** A floodlit pitch that fades into the app's navy, dark enough for white text. */
export function backdrop(name: string) {
  const [navy, white] = [pixelOf(NAVY), pixelOf(WHITE)];
  const ground = pixelOf(GROUNDS[name] ?? coloursOf(name).main);
  return png(480, 240, (x, y) => {
    const [side, fromMiddle] = [Math.abs(x - 239.5), Math.abs(y - 119.5)];
    const toLine = Math.min(
      side,
      Math.abs(Math.hypot(side, fromMiddle) - 46),
      Math.abs(Math.max(side - 222, fromMiddle - 104)),
    );
    const light =
      clamp(1 - Math.hypot(side, y) / 340, 0, 1) * (Math.floor(x / 40) % 2 ? 0.6 : 0.54);
    return mix(navy, mix(ground, white, clamp(1.5 - toLine, 0, 0.3)), light);
  });
}

/** The strips of the top-player block: slanted streaks of light, kept to the right of the texts. */
export function strip(name: string) {
  const { height, glow, streaks } = STRIPS[name] ?? { height: 64, glow: 0.2, streaks: 0 };
  const [navy, blue, yellow] = [pixelOf(NAVY), pixelOf('#1B64D1'), pixelOf(YELLOW)];
  return png(720, height, (x, y) => {
    const slant = x + y * 0.6;
    const ground = mix(navy, blue, glow * (0.35 + 0.65 * (slant / 720) ** 2));
    const inStreak = clamp(Math.sin(slant / 7) * 7 - 1, 0, 1);
    return mix(ground, yellow, streaks * inStreak * clamp((slant - 480) / 280, 0, 1) ** 2);
  });
}

/** Rays of a floodlight behind a player's shirt: on his card, or across the head of his page. */
export function playerGround(name: string) {
  const [width, height] = name === 'card-bg' ? [278, 426] : [720, 480];
  const [navy, blue] = [pixelOf(NAVY), pixelOf('#1B64D1')];
  return png(width, height, (x, y) => {
    const [across, down] = [x - width / 2, y - height * 0.52];
    const glow = clamp(1 - Math.hypot(across, down) / (height * 0.8), 0, 1);
    const inRay = clamp(Math.sin(Math.atan2(down, across) * 14) * 8, 0, 1);
    return mix(navy, blue, 0.1 + glow ** 1.5 * (0.7 + inRay * 0.2));
  });
}

/** The head of the top-odds list: a slanted "0%" in a glow, between streaks of light. */
export function marginZeroStrip() {
  const [navy, blue, yellow] = [pixelOf(NAVY), pixelOf('#1B64D1'), pixelOf(YELLOW)];
  return png(824, 170, (x, y) => {
    const down = y - 85;
    const across = x - 412 + down * 0.22;
    const ground = mix(navy, blue, 0.9 - Math.hypot(across / 520, down / 260));
    const streak = clamp(Math.sin(across / 7) * 7 - 1, 0, 1) * ((Math.abs(across) - 170) / 320);
    // How far the point lies inside the stroke of an upright ring, in pixels.
    const ring = (left: number, top: number, radius: number, stretch: number, pen: number) =>
      pen -
      Math.abs(Math.hypot(across - left, Math.max(Math.abs(down - top) - stretch, 0)) - radius);
    const slash = Math.min(7 - Math.abs((across - 48) * 0.86 + down * 0.5), 54 - Math.abs(down));
    const rings = [ring(-68, 0, 29, 16, 11), ring(17, -30, 14, 5, 6), ring(79, 30, 14, 5, 6)];
    return mix(mix(ground, yellow, streak), yellow, Math.max(slash, ...rings));
  });
}

function pixelOf(colour: string): Pixel {
  const value = Number.parseInt(colour.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255, 255];
}

function mix(from: Pixel, to: Pixel, share: number): Pixel {
  const part = clamp(share, 0, 1);
  const channel = (index: 0 | 1 | 2) => from[index] + (to[index] - from[index]) * part;
  return [channel(0), channel(1), channel(2), 255];
}
