/*
 * Dresses the shared header row in class names as a `nav` element and puts `rightSlot` at its end.
 */
import type { ReactNode } from 'react';
import { cn } from '@/kit/styles';
import { HeaderRow, type HeaderProps } from './HeaderRow';

interface HeaderBarProps extends HeaderProps {
  rightSlot?: ReactNode;
  className?: string;
}

/** The one-line header of class-styled screens. */
export function HeaderBar({ rightSlot, className, ...props }: HeaderBarProps) {
  // The caller's `className` is passed last, after the default border and background.
  return (
    <HeaderRow {...props} as="nav" className={cn('border-border bg-card', className)}>
      {rightSlot}
    </HeaderRow>
  );
}
