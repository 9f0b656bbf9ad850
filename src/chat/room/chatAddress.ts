import { ecb } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/ciphers/utils.js';
import { parseAddress } from '@/kit/data';

export interface RoomVisit {
  /** The page that shows a room, without a query. */
  page: string;
  roomId: string;
  customerId?: number | null;
  login?: string;
  isProduction: boolean;
  apiKey: string;
  identityKey: string;
  background: string;
}

/**
 * The address of a room for a customer or a visitor. Which values are encoded, and which are not,
 * is the chat service's rule.
 */
export function getChatUrl(visit: RoomVisit): string {
  const { page, roomId, customerId, login, isProduction, apiKey, identityKey } = visit;
  const room = isProduction ? `[PROD]${roomId}` : roomId;
  const userId =
    customerId && identityKey ? encryptCustomerId(customerId, identityKey, isProduction) : '0';
  const query = [
    `bg=${encodeURIComponent(visit.background)}`,
    `roomId=${encodeURIComponent(room)}`,
    `userId=${userId}`,
    `nickname=${encodeURIComponent(login ?? 'viewer')}`,
    `apikey=${apiKey}`,
    ...(userId !== '0' && login ? [] : ['readonly']),
  ];
  return `${page}?${query.join('&')}`;
}

/** Outside production the id is a text that no real customer has. */
function encryptCustomerId(customerId: number, key: string, isProduction: boolean) {
  const text = JSON.stringify(isProduction ? customerId : `${customerId}test`);
  return btoa(String.fromCharCode(...ecb(utf8ToBytes(key)).encrypt(utf8ToBytes(text))));
}

/**
 * Whether a page is none of the chat service's. The room's own page may rewrite its address as it
 * likes, and its view tells of that as of a load.
 */
export const isOutsidePage = (url: string, roomUrl: string) =>
  parseAddress(url)?.origin !== parseAddress(roomUrl)?.origin;

/** Whether a page that a room asks for is the room itself. Anything else, such as a link that somebody has posted, opens outside. */
export function isRoomPage(url: string, roomUrl: string): boolean {
  const [asked, room] = [parseAddress(url), parseAddress(roomUrl)];
  if (!asked || !room) return false;
  if (asked.protocol !== room.protocol || asked.host !== room.host) return false;
  // The web view may have written some characters of the address differently.
  return [roomUrl, encodeURI(roomUrl), room.href].some((address) => url.includes(address));
}
