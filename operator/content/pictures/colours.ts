import { cycle, hashOf } from '../../frame/random';

export const NAVY = '#011420';
export const YELLOW = '#FFBA00';
export const WHITE = '#F4F7FA';

const DEEP = [
  '#D7263D',
  '#1B64D1',
  '#12894F',
  '#7A3FC4',
  '#E2661A',
  '#0B8FA3',
  '#A3174F',
  '#34508C',
];

/** The two colours of whatever has this name: a club's crest and its jersey get the same. */
export function coloursOf(name: string) {
  const hash = hashOf(name);
  return {
    main: cycle(DEEP, hash),
    trim: cycle([WHITE, YELLOW, WHITE], hash >>> 8),
    pattern: (hash >>> 12) % 3,
  };
}
