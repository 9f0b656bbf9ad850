// The navigation library's own tab bar in our colours. It can go when the app has its own.
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openScreen, type RouterNavigation } from '@/app/router';
import { AUTH_ROUTES, MAIN_ROUTES, MAIN_SCREENS, USER_ROUTES } from '@/app/routes';
import { ownValue } from '@/kit/data';
import { type IconComponent, Navigation, navigation } from '@/kit/icons';
import { Text } from '@/kit/ui';

/**
 * What a tab shows: one icon for each focus state, and translation keys for the label instead of
 * finished text.
 */
interface TabButton {
  icon: { Default: IconComponent; Active: IconComponent };
  label: string;
  /**
   * Replaces label while nobody is signed in; left out where visitors see the same label.
   */
  visitorLabel?: string;
}

/**
 * Keyed by tab name. A tab without an entry is hidden, so a new tab needs one here to be seen.
 */
const BUTTONS: Record<string, TabButton> = {
  [MAIN_SCREENS.SPORTS]: { icon: Navigation.Sports, label: 'vm_core:core.navigation.sports' },
  [MAIN_SCREENS.LIVE]: { icon: navigation.Live, label: 'vm_core:core.navigation.live' },
  [MAIN_SCREENS.POPULAR]: { icon: navigation.Home, label: 'vm_core:core.tabs.home' },
  [MAIN_SCREENS.MY_BETS]: { icon: navigation.MyBets, label: 'vm_core:core.tabs.myBets' },
  account: {
    icon: Navigation.Profile,
    label: 'vm_core:core.tabs.account',
    visitorLabel: 'vm_core:core.tabs.signIn',
  },
};

export function plainTabOptions(tab: string): BottomTabNavigationOptions {
  const shared = { tabBarLabelPosition: 'below-icon', tabBarStyle: { height: 56 } } as const;
  const button = ownValue(BUTTONS, tab);
  // Rendering null empties the button, and display none gives up its share of the row, so the
  // other tabs fill the whole width.
  if (!button) return { ...shared, tabBarButton: () => null, tabBarItemStyle: { display: 'none' } };

  const { Default, Active } = button.icon;
  return {
    ...shared,
    tabBarButtonTestID: `tab-${tab}`,
    tabBarIcon: ({ focused }) => (focused ? <Active /> : <Default />),
    // A component and not a plain string, since the label needs hooks to follow the language and
    // the sign-in.
    tabBarLabel: ({ focused }) => <TabLabel button={button} isFocused={focused} />,
  };
}

/** A button among the tabs that never becomes one: it opens the profile, or sign-in. */
export const accountTab = {
  // Nothing to draw, since tabPress below keeps the tab from being focused.
  screen: () => null,
  linking: null,
  listeners: (tab: { navigation: RouterNavigation }) => ({
    tabPress(event: { preventDefault: () => void }) {
      event.preventDefault();
      // Read at the moment of the press, so a listener made before sign-in still opens the profile
      // afterwards.
      const names = isSignedInSelector(useAuthStore.getState())
        ? [MAIN_ROUTES.USER, USER_ROUTES.PROFILE.id]
        : [MAIN_ROUTES.AUTH, AUTH_ROUTES.LOGIN.id];
      // The names run from the outer route to the screen within it.
      openScreen(tab.navigation, names);
    },
  }),
};

function TabLabel({ button, isFocused }: { button: TabButton; isFocused: boolean }) {
  const { t } = useRazoruzuTranslation();
  const isSignedIn = useAuthStore(isSignedInSelector);
  // Signed out, the account tab shows its visitorLabel, while the live tab has none and falls back
  // to label. Signed in, the first part is false and label is used.
  return (
    <Text
      numberOfLines={1}
      className={isFocused ? 'text-md font-medium text-primary' : 'text-md text-base-100'}
    >
      {t((!isSignedIn && button.visitorLabel) || button.label)}
    </Text>
  );
}
