/*
 * Draws a small centred message: an icon, a bold title and a line below, each left out when it is
 * missing. The title gets its top margin only when an icon stands above it. There is no state and
 * no action.
 */
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import type { IconComponent } from '@/ui/icons';

interface StatusPlaceholderProps {
  icon?: IconComponent;
  size?: number;
  title?: string;
  subtitle?: string;
  className?: string;
}

export function StatusPlaceholder({
  icon: Icon,
  size = 66,
  title,
  subtitle,
  className,
}: StatusPlaceholderProps) {
  return (
    <Box className={cn('items-center justify-center gap-1', className)} testID="status-placeholder">
      {Icon && <Icon width={size} height={size} />}
      {!!title && (
        <Text className={cn('text-center text-xl font-bold', Icon && 'mt-2')}>{title}</Text>
      )}
      {!!subtitle && <Text className="text-center text-card-foreground">{subtitle}</Text>}
    </Box>
  );
}
