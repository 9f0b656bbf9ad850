import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DRAWER_ROUTES, useNavRoutes } from '@/app/routes';
import { getRouteIcon, RouteBadge } from '@/layouts';
import { flattenFocusedRouteNames } from '@/session';
import { useRootState } from '../../useRootState';
import { MenuNavigationItem } from '../MenuNavigationItem';
import { DrawerSection } from './DrawerSection';

/** A visitor sees the customers' rows too: the router's guard leads them through sign-in. */
export function DrawerNavigationSection({ onLinkPress }: { onLinkPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const destinations = useNavRoutes(DRAWER_ROUTES);
  // One level below the root: a tab, an account page or a public page.
  const activeId = useRootState((state) => flattenFocusedRouteNames(state)[1]);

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
