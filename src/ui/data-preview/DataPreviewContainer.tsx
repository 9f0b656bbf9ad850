import { cn } from '@/kit/styles';
import { Box, type BoxProps, Text } from '@/kit/ui';

interface DataPreviewContainerProps extends BoxProps {
  /** A finished text. */
  title?: string;
}

/** The card in which account and payment screens frame their blocks. */
export function DataPreviewContainer({
  title,
  className,
  children,
  ...props
}: DataPreviewContainerProps) {
  return (
    <Box
      {...props}
      className={cn('min-w-50 gap-4 rounded-lg border border-border bg-card p-4', className)}
    >
      {title && (
        <Text as="h2" className="text-2xl font-semibold">
          {title}
        </Text>
      )}
      {children}
    </Box>
  );
}
