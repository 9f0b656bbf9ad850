// The whole provider tree, from the outside in. The root navigator stands between its two halves.
import { type ReactNode, useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { deleteUnheldPhotos } from '@/account';
import { FeaturesProvider } from '@/app/flags';
import {
  MAINTENANCE_MODE_TYPE,
  MaintenanceModeProvider,
  MaintenanceModeSubscription,
} from '@/app/maintenance';
import { tellInView } from '@/app/money';
import { OneSignalProvider } from '@/app/push';
import { PROFILE_ROUTES } from '@/app/routes';
import { TrackingProvider, useAnalyticsConsents } from '@/app/tracking';
import { BetSlipWebSocketProvider, resumeBet } from '@/betslip/model';
import { OfferAcceptanceProvider, OfferBadge } from '@/bonuses';
import { CouponsChatWebViewManager } from '@/chat';
import { CouponsChatProvider } from '@/coupons';
import { prefetchCarousel } from '@/home';
import { BackgroundProvider } from '@/kit/background';
import { MotionProvider } from '@/kit/motion';
import { QueryProvider } from '@/kit/query';
import { RouteBadgesContext } from '@/layouts';
import { resumeCashouts } from '@/my-bets';
import { loadInitConfiguration } from '@/offer/configuration';
import { resumePayments } from '@/payments';
import { deleteCaptures } from '@/platform/webPages';
import {
  BalanceWebSocketProvider,
  MessagesBadge,
  RequiredDocumentsPopup,
  PendingRedirectOnSignIn,
  useMobileRouterGuard,
} from '@/session';
import { DrawerLayout, LaunchScreen, TopBar, TotalMaintenanceScreen } from '@/shell';
import { LiveChatProvider } from '@/support';
import { TutorialsInit } from '@/tutorials';
import { ModalProvider, UnderModals } from '@/ui/modal';
import { SkeletonLoaderProvider } from '@/ui/skeleton';
import { ThemeProvider } from '@/ui/theme';
import { StayingToasts, ToastProvider } from '@/ui/toast';
import { LinkKeptOverMaintenance } from './navigation/LinkKeptOverMaintenance';
import { UnifiedRouterProvider } from './navigation/UnifiedRouterProvider';

/** The counts beside a destination's name, in the drawer and on the profile's tiles. */
const ROUTE_BADGES = {
  [PROFILE_ROUTES.MESSAGES.id]: MessagesBadge,
  [PROFILE_ROUTES.BONUSES.id]: OfferBadge,
};

/** Around the navigation. */
export function MainProvider({ children }: { children: ReactNode }) {
  // These stand around the navigator as well as its screens, so code that runs beside the
  // navigator, such as useNavigationTheme with its useTheme, is inside them too. What needs the
  // navigation itself belongs in Layout.
  return (
    <SafeAreaProvider>
      <KeyboardProvider preload>
        <BackgroundProvider>
          <QueryProvider>
            <GestureHandlerRootView>
              <ThemeProvider>
                <MotionProvider>{children}</MotionProvider>
              </ThemeProvider>
            </GestureHandlerRootView>
          </QueryProvider>
        </BackgroundProvider>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}

/** Inside the navigation, around the root stack as a whole: mounted once. */
export function Layout({ children }: { children: ReactNode }) {
  // Hooks called in this component run above the providers it renders, so they cannot read the
  // contexts those give.
  useAnalyticsConsents();
  const routerGuard = useMobileRouterGuard();
  // React runs these four after the layout has mounted, in this order. They are passed by name, so
  // what they return is taken as a clean-up: it must be nothing or a function, not a promise. They
  // stand outside LaunchScreen and do not wait for it to show its children.
  useEffect(loadInitConfiguration, []);
  useEffect(prefetchCarousel, []);
  useEffect(deleteUnheldPhotos, []);
  useEffect(deleteCaptures, []);

  // The nesting decides what outlasts what. MaintenanceModeSubscription and
  // LinkKeptOverMaintenance stand beside MaintenanceModeProvider and not in it, so they stay
  // mounted even when the notice takes the place of its children. The session effects, the modals
  // and the Frame are inside and go with it. StayingToasts comes after Frame, which draws it above
  // the screens where they overlap.
  return (
    <>
      <FeaturesProvider />
      <LaunchScreen>
        <UnifiedRouterProvider guard={routerGuard}>
          <MaintenanceModeProvider
            type={MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE}
            notice={<TotalMaintenanceScreen />}
          >
            <UserProvider />
            <TrackingProvider />
            <CouponsChatProvider>
              <CouponsChatWebViewManager />
              <NotificationProvider />
              <SkeletonLoaderProvider>
                <PendingRedirectOnSignIn />
                <UnderModals>
                  <Frame>{children}</Frame>
                  <StayingToasts />
                </UnderModals>
              </SkeletonLoaderProvider>
            </CouponsChatProvider>
          </MaintenanceModeProvider>
          <MaintenanceModeSubscription />
          <LinkKeptOverMaintenance />
        </UnifiedRouterProvider>
      </LaunchScreen>
    </>
  );
}

/** The top bar and the drawer around the screens. */
function Frame({ children }: { children: ReactNode }) {
  // ROUTE_BADGES is a constant outside the component, so the context value keeps its identity and
  // its readers do not render again with Frame. Its entries are components and not finished
  // elements, so whoever reads the context renders them.
  return (
    <RouteBadgesContext value={ROUTE_BADGES}>
      <DrawerLayout topBar={<TopBar />}>{children}</DrawerLayout>
    </RouteBadgesContext>
  );
}

/** The long-running effects of a session and of the slip. Each decides for itself when to act. */
function UserProvider() {
  // Siblings without children: none of them wraps the screens, so one rendering again leaves the
  // screens alone.
  return (
    <>
      <RequiredDocumentsPopup />
      <OneSignalProvider />
      <OfferAcceptanceProvider />
      <BetSlipWebSocketProvider />
      <BalanceWebSocketProvider />
    </>
  );
}

/**
 * React runs the effects of children before those of their parent, so whatever the toast and modal
 * providers below set up in effects on mounting is there before the four effects here run.
 */
function NotificationProvider() {
  // Here, since they also follow the end of the modals: with the activity, or as a maintenance begins.
  useEffect(tellInView, []);
  // Comes after tellInView, since the effects of one component run in the order they are written.
  // The empty lists mean once per mount, so the three resume calls are made again if the provider
  // is mounted anew.
  useEffect(resumeBet, []);
  useEffect(resumePayments, []);
  useEffect(resumeCashouts, []);

  return (
    <>
      <ToastProvider />
      <ModalProvider />
      <LiveChatProvider />
      <TutorialsInit />
    </>
  );
}
