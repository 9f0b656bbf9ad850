/*
 * Supplies English captions for banner categories and for the banner controls, under the Polish
 * key names.
 */
import type { sb_carousel as polish } from '../pl/sb_carousel';

export const sb_carousel: typeof polish = {
  banner: 'Banner',
  bonus: 'Bonus',
  boosted_odds: 'Boosted odds',
  cash_back: 'Cashback',
  early_payout: 'Early payout',
  free_bet: 'Free bet',
  next: 'Next banner',
  open: 'See details',
  previous: 'Previous banner',
  stream: 'Live stream',
};
