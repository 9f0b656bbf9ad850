import type { Language } from '@/app/i18n';
import { splitPlayerName, writePlayerName } from '@/offer/names';
import { type FixturePlayer, getLocalizedName } from '@/offer/records';

export const formatName = splitPlayerName;

export const getFormattedPlayerName = (player: FixturePlayer | undefined, language: Language) =>
  writePlayerName(getLocalizedName(player?.name, language));
