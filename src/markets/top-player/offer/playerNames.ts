import type { Language } from '@/app/i18n';
import { splitPlayerName, writePlayerName } from '@/offer/names';
import { type FixturePlayer, getLocalizedName } from '@/offer/records';

export const formatName = splitPlayerName;

/** As lists and markets write it, but that the first word counts as the last name also without a comma. */
export function getFormattedPlayerName(player: FixturePlayer | undefined, language: Language) {
  const name = getLocalizedName(player?.name, language);
  return writePlayerName(name.includes(',') ? name : name.replace(' ', ', '));
}
