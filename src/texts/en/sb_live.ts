import type { sb_live as polish } from '../pl/sb_live';

export const sb_live: typeof polish = {
  favourite: 'Favourite event',
  'status.notStarted': 'Not started',
};
