/*
 * Lays out the row shared by the headers: an optional back button, a title, and the children at
 * the far end. The title takes one of two forms, depending on whether it names this screen or the
 * place the button leads to. Props not used here go to the outer box, so each header can add its
 * own element, style or test id.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView, type BoxProps } from '@/kit/ui';
import { Chevron, type ChevronDirection } from '../chevron';
import { ScreenTitle } from './ScreenTitle';

/**
 * Both forms of the title use this, so they look alike.
 */
const titleText = {
  className: 'shrink text-md leading-6 font-semibold text-white',
};

export interface HeaderProps {
  title?: string;
  /** See `ScreenTitle`. */
  step?: string;
  /** On as many lines as it takes. */
  isTitleWhole?: boolean;
  /** The title is where the button leads, and the screen has its name further down. */
  isTitleOfBack?: boolean;
  /** Shows the button with the chevron. */
  onBackPress?: () => void;
  withDivider?: boolean;
  testID?: string;
  backTestID?: string;
}

interface HeaderRowProps extends HeaderProps, BoxProps {
  direction?: ChevronDirection;
  /** Stands at the right end. */
  children?: ReactNode;
}

export function HeaderRow({
  title,
  step,
  isTitleWhole,
  isTitleOfBack,
  onBackPress,
  backTestID,
  withDivider,
  direction,
  className,
  children,
  ...props
}: HeaderRowProps) {
  const { t } = useRazoruzuTranslation();
  const back = t('sb_base:header.back');
  // Undefined lifts the line limit; otherwise a long title is cut to one line.
  const text = { ...titleText, numberOfLines: isTitleWhole ? undefined : 1 };
  // With `isTitleOfBack` the button is read as the back text, a colon and the title, so the
  // visible title is hidden from the reader. That form needs `onBackPress`: without the button,
  // the title would not be read at all.
  return (
    <Box
      {...props}
      className={cn(
        'min-h-10 flex-row items-center justify-between gap-2 overflow-hidden px-2',
        withDivider && 'border-b',
        className,
      )}
    >
      <Box className="shrink flex-row items-center">
        {onBackPress && (
          <TouchableView
            testID={backTestID}
            aria-label={isTitleOfBack ? `${back}: ${title}` : back}
            className="-ml-2 min-h-10 w-11 items-center justify-center"
            onPress={() => onBackPress()}
          >
            <Chevron direction={direction} />
          </TouchableView>
        )}
        {title && !isTitleOfBack ? (
          <ScreenTitle step={step} {...text}>
            {title}
          </ScreenTitle>
        ) : null}
        {title && isTitleOfBack ? (
          <Text aria-hidden {...text}>
            {title}
          </Text>
        ) : null}
      </Box>
      {children}
    </Box>
  );
}
