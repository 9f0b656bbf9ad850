import type { Language } from '@/app/i18n';
import { type FixturePlayer, getLocalizedName } from '@/offer/records';

/** The feed writes the last name first, with or without a comma. */
export function formatName(name: string | null | undefined) {
  const parts = (name ?? '').split(name?.includes(',') ? ',' : ' ').map((part) => part.trim());
  const [lastName = '', ...firstNames] = parts;
  return { firstName: firstNames.join(' '), lastName };
}

/** "Nowak, Jan" as "Jan Nowak". */
export function getFormattedPlayerName(player: FixturePlayer | undefined, language: Language) {
  const name = getLocalizedName(player?.name, language);
  const { firstName, lastName } = formatName(name);
  if (!lastName) return name;
  return firstName ? `${firstName} ${lastName}` : lastName;
}
