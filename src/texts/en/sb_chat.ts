/*
 * Supplies the English chat texts, including separate success and failure messages for sharing a
 * bet and for repeating one. Visible wording may change, but the keys must match the Polish type.
 */
import type { sb_chat as polish } from '../pl/sb_chat';

export const sb_chat: typeof polish = {
  mainChat: 'Main chat',
  matchChat: 'Match chat',
  couponsChat: 'Shared bets',
  footer: 'Be kind to others and play responsibly.',
  nonLoggersInfo: 'Log in to write in the chat.',
  betRepeatSuccess: 'The selections from the chat are on your slip.',
  openSlip: 'See your slip',
  betRepeatError: 'We could not repeat this bet. Try again.',
  'shareCoupon.messages.error': 'We could not share your bet. Try again.',
  'shareCoupon.messages.success': 'Your bet is in the chat now.',
};
