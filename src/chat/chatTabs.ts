import { CHAT_COUPONS_CHANNEL, CHAT_MAIN_CHANNEL } from '@/coupons';
import { NON_ALPHANUMERIC } from '@/session/validation';

export const CHAT_TYPES = { MAIN: 'main', EVENT: 'event', COUPONS: 'coupons' } as const;
export type ChatType = (typeof CHAT_TYPES)[keyof typeof CHAT_TYPES];

export interface ChatTab {
  id: ChatType;
  title: string;
  roomId: string;
}

const MAIN: ChatTab = {
  id: CHAT_TYPES.MAIN,
  title: 'sb_chat:mainChat',
  roomId: CHAT_MAIN_CHANNEL,
};
const COUPONS: ChatTab = {
  id: CHAT_TYPES.COUPONS,
  title: 'sb_chat:couponsChat',
  roomId: CHAT_COUPONS_CHANNEL,
};

/** The rooms of the chat. That of an event has the event's own room in place of the coupons. */
export function getChatTabs(eventId: string): readonly [ChatTab, ChatTab] {
  const roomId = eventId.replace(NON_ALPHANUMERIC, '');
  if (!roomId) return [MAIN, COUPONS];
  return [MAIN, { id: CHAT_TYPES.EVENT, title: 'sb_chat:matchChat', roomId }];
}
