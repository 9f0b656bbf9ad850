/*
 * Shows the count of unread messages, and nothing at all while it is unknown or 0.
 */
import { Badge, type BadgeProps } from './Badge';
import { useMessagesCounter } from './useMessagesCounter';

export function MessagesBadge(look: Pick<BadgeProps, 'style' | 'badgeStyle'>) {
  const count = useMessagesCounter();
  return count ? <Badge label={count} testID="messages-badge" {...look} /> : null;
}
