import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { subTestId, type MessageType } from '@/ui/form';

/** A field with this message is invalid without saying so. */
export const SILENT_ERROR = '__SILENT_ERROR__';

const COLORS: Record<MessageType, string> = {
  error: 'text-destructive-text',
  info: 'text-muted-foreground',
  success: 'text-confirmation-1',
};

type Props = { message?: string; type?: MessageType; testID?: string };

/** Shows a finished text; its twin in `ui/form` translates a key. */
export function FormHelperText({ message, type = 'error', testID }: Props) {
  if (!message || message === SILENT_ERROR) return null;

  return (
    <Box
      aria-live="polite"
      role={type === 'error' ? 'alert' : undefined}
      className="flex-row gap-1"
      testID={subTestId(testID, type)}
    >
      <Text className={cn('shrink text-md leading-5', COLORS[type])}>{message}</Text>
    </Box>
  );
}
