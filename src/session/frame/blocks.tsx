/*
 * Two layout boxes for the forms: a padded block with an optional line above it, and a growing
 * column for fields.
 */
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';

export function AuthInnerContainer(props: { withBorderTop?: boolean; children: ReactNode }) {
  return (
    <Box className={cn('gap-4 px-4 py-6', props.withBorderTop && 'border-t border-border')}>
      {props.children}
    </Box>
  );
}

export function AuthFieldsContainer({ className, ...view }: ViewProps) {
  // The caller's classes go in before these two, whereas AuthContainer puts them last; the order
  // matters wherever classes clash.
  return <Box {...view} className={cn(className, 'grow gap-2')} />;
}
