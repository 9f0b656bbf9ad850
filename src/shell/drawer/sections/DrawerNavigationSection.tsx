import { NavigationContainerRefContext } from '@react-navigation/core';
import { use, useSyncExternalStore } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DRAWER_ROUTES, useNavRoutes } from '@/app/routes';
import { getRouteIcon, RouteBadge } from '@/layouts';
import { flattenFocusedRouteNames } from '@/session';
import { MenuNavigationItem } from '../MenuNavigationItem';
import { DrawerSection } from './DrawerSection';

/** A visitor sees the customers' rows too: the router's guard leads them through sign-in. */
export function DrawerNavigationSection({ onLinkPress }: { onLinkPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const destinations = useNavRoutes(DRAWER_ROUTES);
  const activeId = useActiveDestination();

  return (
    <DrawerSection id="main-section" title={t('vm_core:core:footer.main.header')}>
      {destinations.map(({ id, name, path }) => (
        <MenuNavigationItem
          key={id}
          name={t(name)}
          icon={getRouteIcon(id)}
          badge={<RouteBadge routeId={id} />}
          isActive={id === activeId}
          onPress={() => {
            onLinkPress();
            router({ path });
          }}
          testID={`menu-navigation-item-${id}`}
        />
      ))}
    </DrawerSection>
  );
}

/** The screen in focus one level below the root: a tab, an account page or a public page. */
function useActiveDestination() {
  // The container's state: the root navigator's own lacks a stack in which nobody has moved yet.
  const container = use(NavigationContainerRefContext);
  return useSyncExternalStore(
    (onChange) => container?.addListener('state', onChange) ?? (() => {}),
    () => flattenFocusedRouteNames(container?.getRootState())[1],
  );
}
