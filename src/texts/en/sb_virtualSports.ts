/*
 * Supplies English sound-control labels and a competition label for virtual sports.
 */
import type { sb_virtualSports as polish } from '../pl/sb_virtualSports';

export const sb_virtualSports: typeof polish = {
  mute: 'Mute',
  sport: 'Competition',
  unmute: 'Unmute',
};
