import type { sb_live as polish } from '../pl/sb_live';

export const sb_live: typeof polish = {
  favourite: 'Favourite event',
  'status.notStarted': 'Not started',
  'widget.h2h': 'Head to head',
  'widget.pitchTracker': 'Match tracker',
  'widget.preview': 'Tournament preview',
  'widget.statistics': 'Statistics',
  'widget.stream': 'Stream',
};
