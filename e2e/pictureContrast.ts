import type { Page } from '@playwright/test';

/** Strong, and in none of the app's pictures. */
const INK = [255, 0, 255];
/** The share of a text that may lie on an odd spot of the picture. */
const TOLERATED = 0.1;
/** Less of the ink comes through where a bar, a veil or the window's edge lies over the text. */
const LEAST_COVER = 0.7;

/**
 * For texts over pictures: the contrast of each with the pixels beneath its own letters, and the two
 * colours. Undefined where the window shows nothing of the text.
 */
export async function measureContrast(page: Page, selectors: string[]) {
  // The ground last: when a toast goes in between, it is not taken for the ground of what it covered.
  const shots = [await photograph(page, selectors), await photograph(page, [])];
  const texts = await page.evaluate(readTexts, { selectors, shots });
  return texts.map((text) => text && compareWithGround(text));
}

/** The window without any letters but those of the inked texts. */
async function photograph(page: Page, inked: string[]) {
  const style = [
    '*, ::placeholder { -webkit-text-fill-color: transparent !important; transition: none !important }',
    ...inked.map(
      (text) =>
        `${text}, ${text}::placeholder { -webkit-text-fill-color: rgb(${INK.join()}) !important }`,
    ),
  ];
  return (await page.screenshot({ style: style.join('\n') })).toString('base64');
}

/** Runs in the page, which can decode colours and pictures: RGBA, four bytes for a pixel. */
async function readTexts({ selectors, shots }: { selectors: string[]; shots: string[] }) {
  const canvas = new OffscreenCanvas(innerWidth, innerHeight);
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  const read = ({ x, y, width, height }: DOMRect) =>
    context.getImageData(x, y, Math.ceil(width), Math.ceil(height)).data;

  const texts = selectors.map((selector) => {
    const element = document.querySelector(selector);
    const box = element?.getBoundingClientRect();
    if (!element || !box?.width || !box.height) return undefined;
    context.clearRect(0, 0, 1, 1);
    context.fillStyle = getComputedStyle(element).color;
    context.fillRect(0, 0, 1, 1);
    let opacity = 1;
    for (let view: Element | null = element; view; view = view.parentElement) {
      opacity *= Number(getComputedStyle(view).opacity);
    }
    return { box, opacity, color: read(new DOMRect(0, 0, 1, 1)) };
  });

  const [inked, grounds] = await Promise.all(
    shots.map(async (shot) => {
      const picture = new Image();
      picture.src = `data:image/png;base64,${shot}`;
      await picture.decode();
      context.drawImage(picture, 0, 0);
      return texts.map((text) => text && read(text.box));
    }),
  );
  return texts.map(
    (text, index) => text && { ...text, ground: grounds![index]!, inked: inked![index]! },
  );
}

type Bytes = Uint8ClampedArray;
type ShownText = Record<'color' | 'ground' | 'inked', Bytes> & { opacity: number };

function compareWithGround({ color, opacity, ...bytes }: ShownText) {
  const inked = splitPixels(bytes.inked);
  const pixels = splitPixels(bytes.ground).map((ground, index) => ({
    ground,
    cover: distance(ground, inked[index]!) / distance(ground, INK),
  }));
  const fullCover = pixels.reduce((most, { cover }) => Math.max(most, cover), 0);
  const isCovered = fullCover < LEAST_COVER * opacity;
  // An invisible text lies over a visible twin, as a number field's does.
  if (isCovered || color[3] === 0) return undefined;

  const share = (opacity * color[3]!) / 255;
  const measured = pixels
    .filter(({ cover }) => cover > 0.95 * fullCover)
    .map(({ ground }) => {
      const letter = ground.map((v, i) => v + share * (color[i]! - v));
      return {
        contrast: getContrast(ground, letter),
        fgColor: toHex(letter),
        bgColor: toHex(ground),
      };
    })
    .sort((one, other) => one.contrast - other.contrast);
  return measured[Math.floor(TOLERATED * measured.length)];
}

const toHex = (pixel: number[]) =>
  `#${pixel.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

function splitPixels(bytes: Bytes) {
  const starts = Array.from({ length: bytes.length / 4 }, (_, index) => index * 4);
  return starts.map((start) => [...bytes.subarray(start, start + 3)]);
}

const distance = (one: number[], other: number[]) =>
  one.reduce((sum, value, index) => sum + Math.abs(value - other[index]!), 0);

function getContrast(one: number[], other: number[]) {
  const [darker, lighter] = [getLuminance(one), getLuminance(other)].sort((a, b) => a - b);
  return (lighter! + 0.05) / (darker! + 0.05);
}

function getLuminance(pixel: number[]) {
  const [red, green, blue] = pixel.map((value) => {
    const share = value / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}
