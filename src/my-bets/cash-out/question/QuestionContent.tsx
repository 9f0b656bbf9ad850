import type { ReactNode } from 'react';
import { Box, Text } from '@/kit/ui';

interface Props {
  text: string;
  /** What has happened since the question was put. */
  notice?: string;
  children?: ReactNode;
}

export function QuestionContent({ text, notice, children }: Props) {
  return (
    <Box className="gap-4">
      <Box>
        <Text className="leading-5 text-muted-foreground">{text}</Text>
        <Box aria-live="polite">
          {!!notice && (
            <Text className="pt-3 leading-5 font-medium text-primary" testID="questionNotice">
              {notice}
            </Text>
          )}
        </Box>
      </Box>
      {children}
    </Box>
  );
}
