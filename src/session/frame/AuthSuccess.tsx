import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { ScreenTitle } from '@/ui/header';
import type { IconComponent } from '@/ui/icons';

interface AuthSuccessProps {
  Icon: IconComponent;
  titleKey: string;
  subtitleKey: string;
  /** The way on. */
  children?: ReactNode;
}

/** Takes the place of a form that has done its work. A screen reader goes on from its title. */
export function AuthSuccess({ Icon, titleKey, subtitleKey, children }: AuthSuccessProps) {
  const { t } = useRazoruzuTranslation();
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  return (
    <Box className={cn('gap-8', isNarrow && 'pt-16')}>
      <Box className="items-center">
        <Icon width={90} height={90} />
        <ScreenTitle className="mt-10 text-center text-4xl leading-9 font-semibold">
          {t(titleKey)}
        </ScreenTitle>
        <Text className="mt-2 text-center text-xl leading-6 text-base-100">{t(subtitleKey)}</Text>
      </Box>
      {children}
    </Box>
  );
}
