import type { ReactNode } from 'react';
import { CDN_TOP_PLAYER_ASSETS_URL } from '@/app/endpoints';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { LegacyImage } from '@/ui/images';

interface Props {
  name: 'header' | 'info' | 'tabs' | 'show-more';
  /** Without it every window wider than a phone's gets the wide picture. */
  isWide?: boolean;
  className?: string;
  children: ReactNode;
}

/** A picture stretched under its children. */
export function TopPlayerBackground({ name, isWide, className, children }: Props) {
  const isPhone = useResponsiveView(BreakpointsQuery.isMobile);
  const folder = (isWide ?? !isPhone) ? 'desktop' : 'mobile';
  return (
    <LegacyImage
      src={`${CDN_TOP_PLAYER_ASSETS_URL}/${folder}/top-player-${name}-bg.png`}
      resizeMode="stretch"
      className={className}
    >
      {children}
    </LegacyImage>
  );
}
