/*
 * Two texts that prefix their test ids: "stake" becomes "data-preview-label-stake" on a header and
 * "data-preview-value-stake" on a value.
 */
import { cn } from '@/kit/styles';
import { Text, type TextProps } from '@/kit/ui';

export function DataPreviewHeader({ className, testID, ...props }: TextProps) {
  return (
    <Text
      {...props}
      className={cn('text-md font-bold text-card-foreground', className)}
      testID={testID && `data-preview-label-${testID}`}
    />
  );
}

export function DataPreviewValue({ testID, ...props }: TextProps) {
  return <Text {...props} testID={testID && `data-preview-value-${testID}`} />;
}
