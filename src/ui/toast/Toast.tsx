/*
 * Draws one toast as a coloured row with its title, its message and, if `onHide` is given, a close
 * button. It keeps no state and no timer: the caller decides how long it is shown, and `onHide`
 * only tells of the press. A message that is an element gets cloned to receive the text classes,
 * so it must pass `className` on to its text.
 */
import { cloneElement, type ReactElement } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn, useCSSVariable } from '@/kit/styles';
import type { ToastType } from '@/kit/toasts';
import { Box, Text } from '@/kit/ui';
import { CloseIcon } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';

interface ToastProps {
  type?: ToastType;
  /**
   * An empty title is left out just like a missing one.
   */
  title?: string;
  /** A finished text, or an element that takes the text's classes. */
  message: string | ReactElement<{ className?: string }>;
  onHide?: () => void;
  className?: string;
}

/**
 * Keyed by the whole `ToastType`, so a new type does not compile until it has a background here.
 */
const BACKGROUNDS: Record<ToastType, string> = {
  error: 'bg-destructive',
  info: 'bg-info',
  success: 'bg-success-muted',
  warning: 'bg-warning-muted',
};
const TEXT_CLASSES = 'text-md font-normal text-white';

/** The look of one toast. Screens also render it in place, as a coloured notice. */
export function Toast({ type = 'info', title, message, onHide, className }: ToastProps) {
  const { t } = useRazoruzuTranslation();
  // The icon takes its colour as a prop and not as a class, so the value is read from the class
  // variable.
  const iconColor = useCSSVariable('--color-foreground');

  return (
    <Box
      role="alert"
      aria-live="polite"
      testID="toast-item"
      className={cn(
        'w-full flex-row items-center justify-between gap-2 rounded-sm p-2',
        BACKGROUNDS[type],
        className,
      )}
    >
      <Box className="flex-1 gap-0.5">
        {title ? <Text className="text-md font-bold text-white">{title}</Text> : null}
        {typeof message === 'string' ? (
          <Text className={TEXT_CLASSES}>{message}</Text>
        ) : (
          cloneElement(message, { className: cn(TEXT_CLASSES, message.props.className) })
        )}
      </Box>
      {onHide && (
        <IconButton
          icon={CloseIcon}
          color={iconColor}
          width={14}
          height={14}
          aria-label={t('sb_base:toast.close')}
          onPress={() => onHide()}
          className="-m-2 size-10 items-center justify-center"
          hitSlop={0}
        />
      )}
    </Box>
  );
}
