import type { TextStyle } from 'react-native';
import type { Banner, TextLine } from '../schemas';

const LINE_HEIGHT_FACTOR = 1.2;

export const linesOf = ({ body }: Banner): TextLine[] =>
  [body.firstLine, body.secondLine, body.thirdLine].flatMap((line) => (line?.text ? line : []));

/** The editor writes for the web ("18px", "normal"); the phone takes a number or nothing. */
export function lineStyleOf({ style }: TextLine): TextStyle {
  const { lineHeight: written, ...rest } = style ?? {};
  const lineHeight = lineHeightOf(written, rest.fontSize);
  return Number.isFinite(lineHeight) ? { ...rest, lineHeight } : rest;
}

/** The web layout takes the height as it was written, and sets the title apart. */
export function webLineStyleOf(line: TextLine, isTitle: boolean): TextStyle {
  const lineHeight = line.style?.lineHeight;
  return {
    ...lineStyleOf(line),
    ...(typeof lineHeight === 'string' && { lineHeight: lineHeight as unknown as number }),
    ...(isTitle && { marginTop: 5, marginBottom: 6 }),
  };
}

/** The editor writes for the usual text size. */
export function inTextSize(style: TextStyle, letterScale: number): TextStyle {
  const scaled = { ...style };
  for (const name of ['fontSize', 'lineHeight'] as const) {
    const size = style[name];
    if (typeof size === 'number') scaled[name] = size * letterScale;
  }
  return scaled;
}

function lineHeightOf(written: unknown, fontSize = Number.NaN) {
  if (typeof written === 'number') return written;
  if (typeof written === 'string') return Number.parseFloat(written);
  return Math.round(fontSize * LINE_HEIGHT_FACTOR);
}
