/*
 * Gives the English sentences a player reads when a slip is blocked, refused, altered or left
 * unconfirmed. The type import ties the keys to the Polish texts and leaves nothing at run time.
 * Fixed sentences stand beside ones with slots for an amount, selection names or a link, so the
 * slots are as much a part of the contract as the keys. Wording must keep apart a bet that was not
 * placed and one whose outcome is unknown, since the player acts on that difference.
 */
import type { sb_betSlipMessages as polish } from '../pl/sb_betSlipMessages';

/**
 * In ICU message syntax the apostrophes around '{{maximum}}' make the braces literal, so they must
 * stay paired and the name unchanged. |ANCHOR:0| is likewise a marker to keep when rewording. The
 * text for removed selections has a form with names and one without, which needs no value. Limits
 * such as 2 PLN, 20 bets and 3 selections are typed into the sentences and do not follow a changed
 * rule. Keep unexpectedError from saying that nothing was placed: the bet may exist, and a second
 * attempt could double it.
 */
export const sb_betSlipMessages: typeof polish = {
  'betslip.70030010': 'Choose at least one system.',
  'betslip.70030011': 'Choose a system to place this bet.',
  'betslip.70030051':
    'The odds changed, so your bet was not placed. Check the new odds and place it again.',
  'betslip.70030052':
    'Your bet was not placed: your balance is too low. Lower the stake or make a deposit.',
  'betslip.70030053':
    'Your free bet cannot be used on this slip. Check its terms or play with your own money.',
  'betslip.70030070': 'Some of your selections cannot be combined. Remove one of them.',
  'betslip.error.limit.selections':
    'This type of bet does not allow this number of selections. Change them or choose another type.',
  'betslip.signed-out':
    'Your bet was not placed, because your session had ended. Place it once more.',
  'betslip.too-many': 'Your bet was not placed. Try again in a moment.',
  bonus: 'You are playing with bonus funds.',
  bonusBalanceTooHigh: 'You can use bonus funds once your main balance is below 2 PLN.',
  depositFunds: 'Make a deposit',
  emptyDeposit: 'Your main balance is too low. |ANCHOR:0| to play with your own money.',
  'error.betbuilderInterrelation':
    'These selections cannot be combined in a Bet Builder. Remove one of them.',
  'error.freebetError': 'You have no active free bet. Activate one in your bonuses.',
  'error.interrelation': 'Selections from the same event cannot be combined. Remove one of them.',
  'error.limit.unitStake.maximum': "The maximum stake is '{{maximum}}' PLN.",
  'error.limit.unitStake.minimum': "The minimum stake is '{{minimum}}' PLN.",
  'error.limit.unitStake.potentialReturn':
    "Potential returns cannot exceed '{{maximum}}' PLN. Lower the stake or remove a selection.",
  'error.singleOddsMustBeGreaterThan':
    'The odds of one selection are outside the allowed range. Remove that selection.',
  freeBet: 'You are playing with a free bet. What you do not stake may be lost.',
  'freebet.in.system':
    'A free bet cannot be used on a system. Switch it off or change the type of bet.',
  freebetTooSmall: "Your free bet is worth '{{worth}}' PLN. Lower the stake to use it.",
  gone: "We removed from your slip what is no longer open for betting: '{{names}}'.",
  goneUnnamed: 'We removed selections that are no longer available from your slip.',
  'info.lowDeposit': 'Your balance is too low for this bet. Lower the stake or make a deposit.',
  marginZero: 'Your slip has 0% margin odds.',
  marginZeroSwappedToEnhanced: 'Your 0% margin odds are back.',
  marginZeroSwappedToRegular: 'You are now playing at regular odds.',
  'multiwin.money': 'Multiwin takes only your own money, no free bet and no bonus.',
  'multiwin.recalculate.buttonTitle': 'Recalculate',
  'multiwin.recalculate.description':
    'A different stake and number of bets could bring you higher returns.',
  'multiwin.ticketsCount.max': 'You can place at most 20 bets at once.',
  'multiwin.ticketsCount.min': 'Place at least 1 bet.',
  'multiwin.toggle.buttonTitle': 'Play <b>Multiwin</b>',
  'multiwin.toggle.description':
    '<b>You could win more!</b>\nSplit your stake across several bets.',
  notFound: 'One of your selections is no longer available. Remove it from the slip.',
  notSent: 'Your bet was not sent. Check what you have entered and place it again.',
  ownMoney:
    'Your free bet or bonus cannot pay for this slip now. You are playing with your own money.',
  systemTooSmall: 'A system needs at least 3 selections.',
  unexpectedError:
    'We received no confirmation, but your bet may have been placed. Check My bets before you place it again.',
  unknownRefusal:
    'We cannot accept this bet. Change the selections or the stake, or try again later.',
  waitingForBalance:
    'We cannot read your balance. Wait a moment or check your internet connection.',
  waitingForFreebet:
    'We cannot read your free bet. Wait a moment, check your internet connection or turn the free bet off.',
  waitingForOdds:
    'Waiting for the latest odds. If this takes a while, check your internet connection.',
  'warning.betSlip.oneOfSelectionsIsSuspended':
    'One of your selections is suspended for now. Wait, or remove it from the slip.',
};
