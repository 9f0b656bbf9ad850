/*
 * Draws the header bar with one of two faces: menu, logo and account section as a rule, or back,
 * logo and close during sign-in. The root navigation state picks the face. The drawer's open state
 * is shared through its context: the menu button toggles it, and going home closes it. The logo on
 * both faces and the close button of the sign-in face use the same way home.
 */
import { useNavigation } from '@react-navigation/core';
import { Keyboard } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openScreen } from '@/app/router';
import { MAIN_ROUTES, MAIN_SCREENS } from '@/app/routes';
import { Box, TouchableView, type TouchableViewProps } from '@/kit/ui';
import { TOP_BAR_HEIGHT } from '@/layouts';
import { flattenFocusedRouteNames } from '@/session';
import { ChevronLeftIcon, Close, type IconComponent, Menu } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { useDrawerContext } from '../drawer/drawerContext';
import { Logo } from '../Logo';
import { useRootState } from '../useRootState';
import { TopBarAuthSection } from './TopBarAuthSection';

/** Above every screen. It stands outside all of them, so it navigates from the root. */
export function TopBar() {
  // Only the first of the focused route names is compared; what is open further down the list
  // plays no part.
  const isSigningIn = useRootState(
    (state) => flattenFocusedRouteNames(state)[0] === MAIN_ROUTES.AUTH,
  );
  return (
    <Box
      as="header"
      className="z-1 flex-row items-center bg-black"
      style={{ height: TOP_BAR_HEIGHT }}
      testID="top-bar"
    >
      {isSigningIn ? <SignInFace /> : <DefaultFace />}
    </Box>
  );
}

/**
 * One button both opens and closes the drawer. Its icon and aria-expanded follow the drawer's
 * state while its label stays the same, so the state is told once and not twice.
 */
function DefaultFace() {
  const { t } = useRazoruzuTranslation();
  const { isOpen, setIsOpen } = useDrawerContext();

  return (
    <>
      <BarButton
        icon={isOpen ? Close : Menu}
        aria-label={t('vm_core:core.navigation.menu')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen((wasOpen) => !wasOpen)}
        testID="top-bar-hamburger-icon"
      />
      <TopBarLogoButton />
      <Box className="flex-1 flex-row items-center justify-end gap-2 px-2">
        <TopBarAuthSection />
      </Box>
    </>
  );
}

/**
 * The boxes left and right of the logo take equal shares of the width. They keep the logo in the
 * middle, which is why the left box stays even when it has no back button.
 */
function SignInFace() {
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const goHome = useGoHome();
  // The callback ignores the state it could take. canGoBack is a plain call that renders nothing
  // by itself, so it is asked through the root state hook to get a new answer when the navigation
  // changes.
  const canGoBack = useRootState(() => navigation.canGoBack());

  return (
    <>
      <Box className="flex-1">
        {canGoBack && (
          <BarButton
            icon={ChevronLeftIcon}
            aria-label={t('vm_core:core.navigation.back')}
            onPress={() => navigation.goBack()}
            testID="top-bar-back-icon"
          />
        )}
      </Box>
      <TopBarLogoButton />
      <Box className="flex-1 items-end">
        <BarButton
          icon={Close}
          aria-label={t('vm_core:core.navigation.close')}
          onPress={goHome}
          testID="top-bar-close-icon"
        />
      </Box>
    </>
  );
}

function TopBarLogoButton() {
  const { t } = useRazoruzuTranslation();
  const goHome = useGoHome();
  return (
    <TouchableView
      role="link"
      aria-label={t('vm_core:core.navigation.homePage')}
      className="h-12 justify-center"
      onPress={goHome}
      testID="top-bar-logo"
    >
      <Logo />
    </TouchableView>
  );
}

/**
 * The fixed props follow the spread and win over those of the caller, so the buttons of the bar
 * keep one size.
 */
function BarButton(props: TouchableViewProps & { icon: IconComponent }) {
  return (
    <IconButton
      {...props}
      width={18}
      height={24}
      hitSlop={0}
      className="h-12 w-11 items-center justify-center"
    />
  );
}

/**
 * Gives a handler and does nothing during the render. It needs the drawer's context, so its users
 * must stand inside that provider.
 */
function useGoHome() {
  const navigation = useNavigation();
  const { setIsOpen } = useDrawerContext();
  return () => {
    // With pop, a popular screen that already lies in the stack is returned to instead of a second
    // one being put on top.
    const firstScreen = { screen: MAIN_SCREENS.POPULAR, pop: true };
    openScreen(navigation, [MAIN_ROUTES.DASHBOARD, MAIN_SCREENS.POPULAR], firstScreen);
    // Sets false rather than toggling: going home with the drawer closed must not open it.
    setIsOpen(false);
    Keyboard.dismiss();
  };
}
