/*
 * Places the banner in a centred column of limited width and picks the theme from the focused
 * route. ThemeSwitcher wraps the category conflict provider too, so both follow the same choice.
 */
import { useNavigationState } from '@react-navigation/core';
import { LinearTransition } from 'react-native-reanimated';
import { MAIN_SCREENS } from '@/app/routes';
import { AnimatedBox } from '@/kit/motion';
import { isMobile } from '@/kit/runMode';
import { ThemeSwitcher } from '@/ui/theme';
import { BetSlipCategoryConflictProvider } from '../selections/BetSlipCategoryConflictProvider';
import { BetSlipBanner } from './BetSlipBanner';

const WRAPPER = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;

/** Stands directly above the tab bar, also while the slip is empty: it sets the app's theme. */
export function BetSlipBannerProvider() {
  // The selector returns a boolean, so moving between two screens that are not fantasy does not
  // render this again. Without a route at the index it gives false.
  const isFantasy = useNavigationState(
    ({ routes, index }) => routes[index]?.name === MAIN_SCREENS.FANTASY,
  );

  return (
    <ThemeSwitcher isFantasy={isFantasy}>
      <AnimatedBox layout={isMobile ? LinearTransition : undefined} style={WRAPPER}>
        <BetSlipBanner />
      </AnimatedBox>
      <BetSlipCategoryConflictProvider />
    </ThemeSwitcher>
  );
}
