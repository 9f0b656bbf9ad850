/*
 * Shows the icon of the sport being browsed, or the children when there is none. The sport comes
 * from the store and the active state picks the picture's variant; a change of the picture is
 * animated by zooming the old one out and the new one in.
 */
import type { ReactNode } from 'react';
import { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { AnimatedBox } from '@/kit/motion';
import { Box } from '@/kit/ui';
import { navigationBottomSportsSportIconSelector, useNavigationBottomSports } from '@/layouts';
import { LegacyImage } from '@/ui/images';

interface SportIconProps {
  size: number;
  isActive: boolean;
  /** Shown while no sport is browsed. */
  children: ReactNode;
}

export function NavigationBottomSportIcon({ size, isActive, children }: SportIconProps) {
  const icon = useNavigationBottomSports(navigationBottomSportsSportIconSelector);
  // Goes into both the picture's path and the key below. For tennis, leaving the tab turns the key
  // from graphical-tennis into system-tennis, which mounts a new box and starts the zoom. Without
  // a sport the key stays all-sports, so a tab switch does not remount the children.
  const variant = isActive ? 'graphical' : 'system';

  return (
    // Of fixed size: the old picture and the new one lie on each other for a moment.
    <Box aria-hidden collapsable={false} style={{ width: size, height: size }}>
      <AnimatedBox
        key={icon ? `${variant}-${icon}` : 'all-sports'}
        entering={ZoomIn}
        exiting={ZoomOut}
        className="absolute"
      >
        {icon ? (
          <LegacyImage
            src={`/${variant}/sport/${icon}.svg`}
            fallback="/system/flags/International.svg"
            width={size}
            height={size}
            alt={`${icon} sport icon`}
            testID={`sport-${icon}-icon`}
          />
        ) : (
          children
        )}
      </AnimatedBox>
    </Box>
  );
}
