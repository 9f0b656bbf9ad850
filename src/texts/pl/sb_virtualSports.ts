/**
 * Gives Polish labels; mute and unmute name the action a press performs, not the current sound
 * state.
 */
export const sb_virtualSports = {
  mute: 'Wycisz',
  sport: 'Rozgrywki',
  unmute: 'Włącz dźwięk',
};
