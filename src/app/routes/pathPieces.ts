import { toPlainLetters } from '@/kit/plainLetters';
import { MAIN_ROUTES } from './screenNames';

export type Piece = string | null | undefined;

/** The readable piece of an event's address: "Łódź (W) vs Śląsk" becomes "lodz-w_slask". */
export function encodeEventName(name: string): string {
  return toPlainLetters(name.toLowerCase())
    .replace(/[#&/?():,.]/g, '')
    .replace(/\s+(?:-|vs)\s+/g, '_')
    .replace(/\s+/g, '-')
    .replace(/-+$/, '');
}

/** A query without its "?". Only null and absent values are left out. */
export function stringifyParams(
  params: Record<string, string | number | boolean | null | undefined>,
): string {
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(params)) {
    if (value !== null && value !== undefined) query.set(key, String(value));
  }
  return query.toString();
}

export const joinPath = (...pieces: Piece[]) => pieces.filter(Boolean).join('/');

export const slugPiece = (name: Piece) => name && encodeEventName(name);

/** For a link whose screen needs the piece to be there: "-" stands for a name that gives none. */
export const eventSlug = (name: Piece) => slugPiece(name) || '-';

export const idPiece = (id: Piece) => id && encodeURIComponent(id);

/** The nested path of a tab, or of a screen inside it. */
export const tabPath = (tab: string, screen?: string) =>
  joinPath(MAIN_ROUTES.DASHBOARD, tab, screen);
