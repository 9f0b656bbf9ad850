import type { ReactNode } from 'react';
import { useTheme } from '../theme';
import { HeaderRow, type HeaderProps } from './HeaderRow';

interface ScreenHeaderProps extends HeaderProps {
  /** The screen leaves downwards, and the chevron points that way. */
  isModal?: boolean;
  /** Stands at the right end. */
  component?: ReactNode;
}

/** The one-line header of theme-styled screens. */
export function ScreenHeader({ isModal, component, ...props }: ScreenHeaderProps) {
  const { colors } = useTheme().theme;
  return (
    <HeaderRow
      {...props}
      direction={isModal ? 'down' : 'left'}
      style={{ backgroundColor: colors.dark600, borderColor: colors.divider1 }}
    >
      {component}
    </HeaderRow>
  );
}
