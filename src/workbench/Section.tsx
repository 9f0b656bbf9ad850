/*
 * Lays out workbench content in two levels: a titled block with a bottom border, and captioned
 * examples inside it.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '@/kit/ui';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Box className="gap-3 border-b border-border bg-background p-4">
      <Text role="heading" className="text-2xl font-semibold">
        {title}
      </Text>
      {children}
    </Box>
  );
}

/**
 * The caption sits above the example and is not a heading.
 */
export function Sample({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Box className="gap-1">
      <Text className="text-md text-muted-foreground">{label}</Text>
      {children}
    </Box>
  );
}
