import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView, type BoxProps } from '@/kit/ui';
import { Chevron, type ChevronDirection } from '../chevron';

export interface HeaderProps {
  title?: string;
  /** Shows a chevron and makes it and the title a button. */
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
  const heading = title ? (
    <Text as="h1" numberOfLines={1} className="shrink text-md leading-6 font-semibold text-white">
      {title}
    </Text>
  ) : null;

  return (
    <Box
      {...props}
      className={cn(
        'min-h-10 flex-row items-center justify-between gap-2 overflow-hidden px-2',
        withDivider && 'border-b',
        className,
      )}
    >
      {onBackPress ? (
        <TouchableView
          testID={backTestID}
          aria-label={title ? `${back}: ${title}` : back}
          className="min-h-10 min-w-10 shrink flex-row items-center gap-1"
          onPress={() => onBackPress()}
        >
          <Chevron direction={direction} />
          {heading}
        </TouchableView>
      ) : (
        <Box className="shrink">{heading}</Box>
      )}
      {children}
    </Box>
  );
}
