import type { sb_chat as polish } from '../pl/sb_chat';

export const sb_chat: typeof polish = {
  'shareCoupon.messages.error': 'We could not share your bet. Please try again.',
  'shareCoupon.messages.success': 'Your bet has been shared in the chat',
};
