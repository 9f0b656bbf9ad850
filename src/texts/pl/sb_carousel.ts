export const sb_carousel = {
  bonus: 'Bonus',
  boosted_odds: 'Podwyższone kursy',
  cash_back: 'Cashback',
  early_payout: 'Wcześniejsza wygrana',
  free_bet: 'Freebet',
  open: 'Zobacz szczegóły',
  stream: 'Transmisja',
};
