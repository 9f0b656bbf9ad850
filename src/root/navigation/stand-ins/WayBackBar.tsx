/*
 * Draws a bar with a back button on the left and, in the middle, a logo that leads to the POPULAR
 * route. Both presses go through the one router function, told either to go back or where to go.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { ChevronLeftIcon, Logo } from '@/kit/icons';
import { Box, TouchableView } from '@/kit/ui';

/** The way out of the screens that cover the tab bar. It can go when the app has its top bar. */
export function WayBackBar() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  // The right padding of 12 equals the width of the back button, so the flexible box between them
  // is centred in the bar, and the logo with it.
  return (
    <Box className="h-12 flex-row justify-between bg-base-900 pr-12">
      <TouchableView
        role="button"
        aria-label={t('vm_core:core.navigation.back')}
        className="w-12 items-center justify-center"
        testID="way-back"
        onPress={() => router({ back: true })}
      >
        <ChevronLeftIcon />
      </TouchableView>
      <Box className="flex-1 flex-row justify-center">
        <TouchableView
          role="link"
          aria-label={t('vm_core:core.comingSoon.goHome')}
          className="justify-center px-4"
          testID="way-home"
          onPress={() => router(DASHBOARD_ROUTES.POPULAR.navigate)}
        >
          <Logo />
        </TouchableView>
      </Box>
    </Box>
  );
}
