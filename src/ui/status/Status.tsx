/*
 * Draws a card with a picture, a title, a subtitle and at most one button. The picture is the
 * caller's own icon if there is one, else the one that the type picks from the table, else none.
 * The table and the props type are exported, and StatusView builds the same parts from them in
 * another layout.
 */
import { cn } from '@/kit/styles';
import { Box, Button, Text } from '@/kit/ui';
import { Error as ErrorPicture, Pending, Success, type IconComponent } from '@/ui/icons';

/**
 * The keys are the values that `type` may take, so a new entry here widens the props of both
 * views.
 */
export const STATUS_PICTURES = { success: Success, error: ErrorPicture, pending: Pending };

export interface StatusProps {
  type?: keyof typeof STATUS_PICTURES;
  customIcon?: IconComponent;
  iconSize?: number;
  title?: string;
  subtitle?: string;
  /**
   * The button appears only if this is not empty and `btnActionClick` is given too.
   */
  btnActionText?: string;
  btnActionClick?: () => void;
  className?: string;
  testID?: string;
}

/** The result of something the customer did, with at most one way on. */
export function Status({
  type,
  customIcon,
  iconSize = 90,
  title,
  subtitle,
  btnActionText,
  btnActionClick,
  className,
  testID,
}: StatusProps) {
  const Icon = customIcon ?? (type && STATUS_PICTURES[type]);

  return (
    <Box
      className={cn('grow items-center justify-center gap-6 rounded-sm bg-card p-4', className)}
      testID={testID}
    >
      {Icon && <Icon width={iconSize} height={iconSize} />}
      {!!(title || subtitle) && (
        <Box className="max-w-112.5 gap-2">
          {!!title && (
            <Text as="h4" className="text-center text-2xl font-semibold">
              {title}
            </Text>
          )}
          {!!subtitle && (
            <Text className="text-center leading-5 text-card-foreground">{subtitle}</Text>
          )}
        </Box>
      )}
      {btnActionClick && !!btnActionText && (
        <Button
          testID="status-action-button"
          size="big"
          variant="outline"
          className="w-full"
          onPress={() => btnActionClick()}
        >
          {btnActionText}
        </Button>
      )}
    </Box>
  );
}
