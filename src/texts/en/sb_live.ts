import type { sb_live as polish } from '../pl/sb_live';

export const sb_live: typeof polish = {
  favourite: 'Favourite event',
  favourites: 'Favourites',
  'liveEvent.liveEventStreamError': 'The stream is unavailable at the moment',
  noLiveSports: 'No live events',
  noLiveSportsInfo:
    'Nothing is in play here right now. Come back later or check the upcoming matches.',
  'status.live': 'Live',
  'status.notStarted': 'Not started',
  virtualTennisAtp: 'Virtual tennis - Legends',
  'widget.h2h': 'Head to head',
  'widget.pitchTracker': 'Match tracker',
  'widget.preview': 'Tournament preview',
  'widget.statistics': 'Statistics',
  'widget.stream': 'Stream',
};
