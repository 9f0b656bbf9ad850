/*
 * Supplies the English wording for the bet slip, with key names taken from the Polish texts
 * through a type import that is erased at compile time.
 */
import type { sb_betSlip as polish } from '../pl/sb_betSlip';

/**
 * Plural texts select by count: 1 gives "bet", 3 gives "bets". The "placed!" text has just the
 * "other" branch, so 1 and 3 give the same word.
 */
export const sb_betSlip: typeof polish = {
  accumulator: 'Accumulator',
  'accumulator-builder': 'Bet Builder',
  'away.refused': 'Your bet was not accepted.',
  'away.unknown': 'We could not confirm your bet. Check My bets before you place it again.',
  multiwin: 'Multiwin',
  'placed.description': 'Good luck! You will find your bet under My bets.',
  'placed.multiwin.firstLine.bet': '{count, plural, one {bet} other {bets}}',
  'placed.multiwin.firstLine.content.multiwin': 'with Multiwin',
  'placed.multiwin.firstLine.content.placed': '{count, plural, other {placed!}}',
  'placed.multiwin.secondLine': 'Good luck! Each ticket is listed separately under My bets.',
  'placed.title': 'Bet placed!',
  shareOnChatButton: 'Share in the chat',
  single: 'Single',
  system: 'System',
};
