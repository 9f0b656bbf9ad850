/**
 * Labels banners in Polish, both by kind, such as bonus or boosted odds, and for the controls that
 * open or move between them.
 */
export const sb_carousel = {
  banner: 'Baner',
  bonus: 'Bonus',
  boosted_odds: 'Podwyższone kursy',
  cash_back: 'Cashback',
  early_payout: 'Wcześniejsza wygrana',
  free_bet: 'Freebet',
  next: 'Następny baner',
  open: 'Zobacz szczegóły',
  previous: 'Poprzedni baner',
  stream: 'Transmisja',
};
