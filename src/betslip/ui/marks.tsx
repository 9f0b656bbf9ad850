import type { ReactNode } from 'react';
import { Text as Span } from 'react-native';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';

/** For a tag of a rich text. Unlike the kit's text it keeps the size and colour around it. */
export const BOLD = <Span className="font-bold" />;

export function Counter({ count, testID }: { count: number; testID?: string }) {
  return (
    <Box className="min-h-6 min-w-6 items-center justify-center rounded-full bg-primary px-1.5">
      <Text className="text-md font-bold text-primary-foreground" testID={testID}>
        {count}
      </Text>
    </Box>
  );
}

interface StruckProps {
  className?: string;
  testID: string;
  children: ReactNode;
}

/** A figure that a better one has replaced. Unseen, it would sound like a second one. */
export function Struck({ className, testID, children }: StruckProps) {
  return (
    <Box aria-hidden className="items-center justify-center">
      <Text className={cn('font-bold', className)} testID={testID}>
        {children}
      </Text>
      <Box
        className="absolute h-0.5 w-[105%] bg-destructive"
        style={{ transform: [{ rotate: '-15deg' }] }}
      />
    </Box>
  );
}
