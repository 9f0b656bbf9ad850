/*
 * Gives workbench pages the app's background and one scroll area, found by its test id.
 */
import type { ReactNode } from 'react';
import { ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';

export function Page({ children }: { children: ReactNode }) {
  return (
    <Box className="flex-1 bg-background">
      <ScrollArea testID="workbench-page">{children}</ScrollArea>
    </Box>
  );
}
