/*
 * Defines the stack for signing in, registering and renewing a password. Each screen's module is
 * put off until the screen is opened, and each has its own path. All but the registration share a
 * scrolling layout that ends in the footer.
 */
import type { ReactNode } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { AUTH_ROUTES } from '@/app/routes';
import { Footer } from '@/footer';
import { RegistrationScreen } from '@/registration';
import {
  ForgotPasswordScreen,
  LoginScreen,
  NewPasswordScreen,
  useClearPendingRedirectOnAbandon,
} from '@/session';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';

const { FORGOT_PASSWORD, LOGIN, NEW_PASSWORD, REGISTRATION } = AUTH_ROUTES;

/**
 * Growing content fills a tall screen and still scrolls when it is longer. With "handled", a
 * button can be pressed while the keyboard is open, without a first tap just to close it.
 */
const scrolling = ({ children }: { children: ReactNode }) => (
  <KeyboardAwareScrollView
    bottomOffset={24}
    contentContainerStyle={{ flexGrow: 1 }}
    keyboardShouldPersistTaps="handled"
  >
    {children}
    <Footer />
  </KeyboardAwareScrollView>
);

/**
 * The new-password link carries the customer id and the verification code as path segments, which
 * reach the screen as route parameters.
 */
export const AuthStack = createStack({
  id: 'Auth',
  screenOptions: stackScreenOptions,
  layout: ({ children }) => <AuthNavigatorLayout>{children}</AuthNavigatorLayout>,
  screens: {
    [LOGIN.id]: { screen: lazyScreen(() => LoginScreen), linking: LOGIN.path, layout: scrolling },
    [REGISTRATION.id]: {
      screen: lazyScreen(() => RegistrationScreen),
      linking: REGISTRATION.path,
      options: { gestureEnabled: false },
    },
    [FORGOT_PASSWORD.id]: {
      screen: lazyScreen(() => ForgotPasswordScreen),
      linking: FORGOT_PASSWORD.path,
      layout: scrolling,
    },
    [NEW_PASSWORD.id]: {
      screen: lazyScreen(() => NewPasswordScreen),
      linking: `${NEW_PASSWORD.path}/:customerId/:verificationCode`,
      layout: scrolling,
    },
  },
});

/**
 * The hook needs a component that stays mounted while the visitor moves between these screens, so
 * it runs around the navigator and not in a screen.
 */
function AuthNavigatorLayout({ children }: { children: ReactNode }) {
  useClearPendingRedirectOnAbandon();
  return children;
}
