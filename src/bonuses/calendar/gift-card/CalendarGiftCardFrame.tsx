import type { ReactNode } from 'react';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { SnowflakeIcon } from '@/ui/icons';
import { CalendarGiftCardGradient } from './CalendarGiftCardGradient';

interface Props {
  /** Places a snowflake behind the content. */
  snowflakeClassName?: string;
  className?: string;
  testID?: string;
  children: ReactNode;
}

/** The ground that all forms of the card have in common. */
export function CalendarGiftCardFrame({ snowflakeClassName, className, testID, children }: Props) {
  return (
    <Box className={cn('overflow-hidden rounded-md bg-card', className)} testID={testID}>
      <CalendarGiftCardGradient />
      {snowflakeClassName && (
        <Box className={cn('absolute', snowflakeClassName)}>
          <SnowflakeIcon width={86} />
        </Box>
      )}
      {children}
    </Box>
  );
}
