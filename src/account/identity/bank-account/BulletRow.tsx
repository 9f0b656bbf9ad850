import type { ReactNode } from 'react';
import { Box, Text } from '@/kit/ui';

/** A point of a list. Its text wraps in a column of its own. */
export function BulletRow({ children }: { children: ReactNode }) {
  return (
    <Box className="flex-row">
      <Text className="mx-1 leading-5.5 text-card-foreground">•</Text>
      <Text className="shrink leading-5.5 text-card-foreground">{children}</Text>
    </Box>
  );
}
