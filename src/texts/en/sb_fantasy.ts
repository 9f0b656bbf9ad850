import type { sb_fantasy as polish } from '../pl/sb_fantasy';

export const sb_fantasy: typeof polish = {
  fantasyMatches: 'Fantasy matches',
};
