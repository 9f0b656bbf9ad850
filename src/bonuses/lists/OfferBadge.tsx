/*
 * Shows how many offers wait, and nothing when none do.
 */
import { Badge } from '@/session';
import { useWaitingOfferCount } from './useWaitingOfferCount';

export function OfferBadge() {
  const count = useWaitingOfferCount();
  return count > 0 ? <Badge label={count} testID="offer-badge" /> : null;
}
