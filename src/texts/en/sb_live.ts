/*
 * Supplies English texts for live events, their favourites, empty states and widgets.
 */
import type { sb_live as polish } from '../pl/sb_live';

/**
 * The word "Live" stands under two keys, a general one and a status, so a change to one leaves the
 * other as it was. The stream error is also separate from the widget's "Stream" label.
 */
export const sb_live: typeof polish = {
  competitions: 'Competitions',
  favourite: 'Favourite event',
  favourites: 'Favourites',
  favouritesList: 'Favourite events',
  live: 'Live',
  'liveEvent.liveEventStreamError': 'The stream is unavailable at the moment',
  noFavouriteDescription: 'Star a live event and you will find it here.',
  noFavouriteTitle: 'No favourites',
  noLiveSports: 'No live events',
  noLiveSportsInfo:
    'Nothing is in play here right now. Come back later or check the upcoming matches.',
  'status.live': 'Live',
  'status.notStarted': 'Not started',
  virtualTennisAtp: 'Virtual tennis – Legends',
  'widget.h2h': 'Head to head',
  'widget.pitchTracker': 'Match tracker',
  'widget.preview': 'Standings',
  'widget.statistics': 'Statistics',
  'widget.stream': 'Stream',
};
