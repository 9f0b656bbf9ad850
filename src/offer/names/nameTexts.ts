import { type Language, translatorOf } from '@/app/i18n';
import type { SelectionRecord } from '../records/eventItem';

const LONE_X = /(^|[^\wÀ-ɏ])X(?![\wÀ-ɏ])/;

export function replaceXWithDraw(text: string, language: Language): string {
  return text.replace(
    LONE_X,
    (_, before: string) => before + translatorOf(language)('sb_base:draw'),
  );
}

export function replaceVsWithDash(text: string): string;
export function replaceVsWithDash(text: string | undefined): string | undefined;
export function replaceVsWithDash(text: string | undefined) {
  return text?.replace('vs.', '-');
}

/** A match by its sides: "Iskra Dolina - Grom Wola". */
export const writeMatch = (...sides: string[]) => sides.join(' - ');

/** Such a word breaks where two names share the width of a phone with their pictures. */
export const hasLongWord = (name: string) => name.split(' ').some((word) => word.length > 11);

/** An empty translation counts: it does not fall back to the plain name. */
export function getSelectionName(
  selection: Pick<SelectionRecord, 'name'> | undefined,
  language: Language,
) {
  return selection?.name?.localizedName?.[language] ?? selection?.name?.name;
}

/** "{player} - shots" becomes "Shots". */
export function removePlayerFromName(name: string | undefined) {
  return name && tidy(name.replace(/^\{[^}]*\}\s*-\s*/, ''));
}

/** "total {total} goals" becomes "Total goals". */
export function removeDynamicPlaceholders(name: string | undefined) {
  return name && tidy(name.replace(/\s*\{[^}]*\}\s*/g, ' '));
}

function tidy(text: string) {
  const trimmed = text.trim().replace(/\s{2,}/g, ' ');
  return trimmed.charAt(0).toUpperCase() + trimmed.slice(1);
}
