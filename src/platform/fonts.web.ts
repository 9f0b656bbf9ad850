import latinExtended from '@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2';
import ranges from '@fontsource-variable/inter/unicode.json';
import type * as Phone from './fonts';

// The Polish letters are in the extended file.
const FILES = [
  { address: latinExtended, unicodeRange: ranges['latin-ext'] },
  { address: latin, unicodeRange: ranges.latin },
];

/** Never rejects: without Inter the app still starts, in the browser's own font. */
export const loadFonts: typeof Phone.loadFonts = async () => {
  const faces = FILES.map(
    ({ address, unicodeRange }) =>
      new FontFace('Inter', `url("${address}")`, {
        unicodeRange,
        weight: '100 900',
        display: 'swap',
      }),
  );
  for (const face of faces) document.fonts.add(face);
  await Promise.allSettled(faces.map((face) => face.load()));
};
