/**
 * Gives Polish names for bet types and texts for the result of placing a slip. The plural patterns
 * choose forms by count: 1 gives "kupon" and "przyjęty!", 3 gives "kupony" and "przyjęte!", and 5
 * falls to other with "kuponów" and "przyjętych!". Both fragments need the same count, or noun and
 * participle disagree. away.refused is a definite no, while away.unknown asks the user to check
 * first, since placing again could duplicate the bet.
 */
export const sb_betSlip = {
  accumulator: 'AKO',
  'accumulator-builder': 'Bet Builder',
  'away.refused': 'Kupon nie został przyjęty.',
  'away.unknown':
    'Nie wiemy, czy kupon został przyjęty. Sprawdź Moje kupony, zanim zagrasz ponownie.',
  multiwin: 'Multiwin',
  'placed.description': 'Powodzenia! Swój kupon znajdziesz w zakładce Moje kupony.',
  'placed.multiwin.firstLine.bet': '{count, plural, one {kupon} few {kupony} other {kuponów}}',
  'placed.multiwin.firstLine.content.multiwin': 'Multiwin',
  'placed.multiwin.firstLine.content.placed':
    '{count, plural, one {przyjęty!} few {przyjęte!} other {przyjętych!}}',
  'placed.multiwin.secondLine': 'Powodzenia! Każdy kupon znajdziesz osobno w zakładce Moje kupony.',
  'placed.title': 'Kupon przyjęty!',
  shareOnChatButton: 'Udostępnij na czacie',
  single: 'Solo',
  system: 'System',
};
