import { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/** Pen strokes of capitals 4 wide and 5 high, each starting and ending at its top left corner. */
const LETTERS: Record<string, string> = {
  N: 'm0 5v-5l3.4 5v-5m-3.4 0',
  O: 'm1.7 0c2.4 0 2.4 5 0 5s-2.4-5 0-5m-1.7 0',
  W: 'l.9 5 .9-4 .9 4 .9-5m-3.6 0',
  Ś: 'm3.2.4c-4.2-1.6-4 1.8-1.5 2.1s2.7 3.7-1.5 2.1m1.4-6 .8-.7m-2.4 2.1',
  Ć: 'm3.3.6c-4.4-2.6-4.4 6.4 0 3.8m-1.6-5.8.8-.7m-2.5 2.1',
  E: 'm3.2 0h-3.2v5h3.2m-3.2-2.5h2.8m-2.8-2.5',
  '!': 'm.5 0v3m0 1.9v.1m-.5-5',
};

/** The "new" flags for the corner of a tab or a quick link. No quick link wears one at present. */
export const QuickLinkBadgePl = createBadge('NOWOŚĆ!', { canvas: 57, band: 45, scale: 1 });
export const QuickLinkBadgeEn = createBadge('NEW!', { canvas: 49, band: 33, scale: 1.2 });

function createBadge(
  word: string,
  { canvas, band, scale }: Record<'canvas' | 'band' | 'scale', number>,
) {
  const strokes = word
    .split('')
    .map((letter, index) => `M${index * 5.4} 0${LETTERS[letter]}`)
    .join('');
  const left = (canvas - (word.length - 0.8) * 5.4 * scale) / 2 + 0.5;

  return createDrawing({ ink: INK.white, size: [canvas, 22] }, (color) => (
    <>
      <Defs>
        <LinearGradient id="quickLinkBadge" x1="0.52" y1="0" x2="0.48" y2="1">
          <Stop offset={0} stopColor="#f00" />
          <Stop offset={1} stopColor="#900" />
        </LinearGradient>
      </Defs>
      <Path
        d={`M${(canvas - band) / 2 + 2} 0h${band}l-4 12h-${band}z`}
        fill="url(#quickLinkBadge)"
      />
      <G
        transform={`translate(${left} ${6.3 - 2.5 * scale}) scale(${scale}) skewX(-12)`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d={strokes} stroke="#000" strokeWidth={1.7} />
        <Path d={strokes} stroke={color} strokeWidth={1} />
      </G>
    </>
  ));
}
