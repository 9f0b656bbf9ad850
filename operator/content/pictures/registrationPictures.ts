// What a visitor sees who signs up: a strip above the form, and the ground of the welcome.
import { times } from '../../frame/numbers';
import { createRandom, cycle } from '../../frame/random';
import { gift, nightScene } from './bannerPictures';
import { NAVY, WHITE, YELLOW } from './colours';
import { svg } from './svg';

const HEADLINES: Record<string, [string, string]> = {
  pl: ['Załóż konto', 'i odbierz bonus na start'],
  en: ['Join us', 'and get a welcome bonus'],
};

export function registrationPicture(folder: string) {
  // The last part of the folder is the language: a folder ending in `/pl` finds the Polish
  // headline, and a part without an entry gets the celebration.
  const headline = HEADLINES[folder.slice(folder.lastIndexOf('/') + 1)];
  return headline ? banner(headline) : celebration();
}

function banner([first, second]: [string, string]) {
  // The text goes into the markup as it is, so a headline with `&` or `<` has to be escaped
  // beforehand.
  const line = (text: string, y: number, size: number, colour: string) =>
    `<text x="14" y="${y}" font-size="${size}" font-family="Arial,sans-serif" font-weight="700" fill="${colour}">${text}</text>`;
  const words = line(first, 76, 17, YELLOW) + line(second, 94, 11.5, WHITE);
  // The cut-out shows y 48 to 117.7, so both lines of text, at 76 and 94, fall inside. The gift
  // shrinks to 0.72, and the shift of 64 keeps its centre near x 228.
  return nightScene(
    '#7A3FC4',
    `${words}<g transform="translate(64 22) scale(.72)">${gift()}</g>`,
    '0 48 290 69.7',
  );
}

/** Beams of light and falling confetti, as high as a phone. */
function celebration() {
  const random = createRandom(1, 'celebration');
  // The beams share one starting point above the picture, 180, -40, and their feet lie 90 apart
  // from -210 to 510, so the outer ones run off the sides.
  const beams = times(
    9,
    (index) => `<path d="M180-40L${index * 90 - 210} 800h46z" opacity="${index % 2 ? 0.5 : 0.3}"/>`,
  );
  const confetti = times(90, (index) => {
    const place = `translate(${random.between(0, 360).toFixed()} ${random.between(0, 800).toFixed()}) rotate(${random.between(0, 180).toFixed()})`;
    return `<rect width="11" height="5" rx="1" transform="${place}" fill="${cycle([YELLOW, WHITE, '#FF6FA5', '#5AB4FF'], index)}"/>`;
  });
  return svg(
    `<defs><linearGradient id="beam" x2="0" y2="1"><stop stop-color="${YELLOW}"/><stop offset="1" stop-color="${YELLOW}" stop-opacity="0"/></linearGradient></defs>
    <rect width="360" height="800" fill="${NAVY}"/><g fill="url(#beam)">${beams.join('')}</g>${confetti.join('')}`,
    360,
    800,
  );
}
