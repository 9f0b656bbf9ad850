/*
 * Puts the navigation drawer in front of the screens and shares its open flag through
 * DrawerContext. The bar above is rendered outside the Drawer but inside the context, so it can
 * toggle the flag while the panel is open. While open, an effect watches for navigation and for
 * the back key, and either of them closes the drawer again. The panel's content follows its own
 * phase, so that it is still drawn while the panel slides out.
 */
import { NavigationContainerRefContext } from '@react-navigation/core';
import { type ReactNode, use, useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { onBackKey } from '@/platform/backKey';
import { Colors } from '@/ui/theme';
import { DrawerContent } from './DrawerContent';
import { DrawerContext } from './drawerContext';

/** The body is built when it is first asked for, and afterwards only hidden. */
type BodyPhase = 'unbuilt' | 'shown' | 'hidden';

interface DrawerLayoutProps {
  /** Stays visible and usable above the open drawer. */
  topBar: ReactNode;
  children: ReactNode;
}

export function DrawerLayout({ topBar, children }: DrawerLayoutProps) {
  const { t } = useRazoruzuTranslation();
  const container = use(NavigationContainerRefContext);
  const [isOpen, setIsOpen] = useState(false);
  const [body, setBody] = useState<BodyPhase>('unbuilt');
  // Set during render, so React renders again before it draws and the panel never opens empty. The
  // check on the phase keeps this from looping.
  if (isOpen && body !== 'shown') setBody('shown');
  const close = () => setIsOpen(false);

  useEffect(() => {
    if (!isOpen) return undefined;
    Keyboard.dismiss();
    // The state event also fires for changes that leave the same route focused, such as new
    // params. Comparing keys closes the drawer only when another screen has come up.
    const screenUnder = container?.getCurrentRoute()?.key;
    const stops = [
      container?.addListener('state', () => {
        if (container.getCurrentRoute()?.key !== screenUnder) setIsOpen(false);
      }),
      onBackKey(() => {
        setIsOpen(false);
        return true;
      }),
    ];
    // Without a container there is no listener to remove, hence the optional call.
    return () => stops.forEach((stop) => stop?.());
  }, [isOpen, container]);

  return (
    <DrawerContext value={{ isOpen, setIsOpen }}>
      {topBar}
      <Drawer
        open={isOpen}
        drawerType="front"
        swipeEnabled={false}
        // Without the swipe it opens only when told to.
        onOpen={() => {}}
        onClose={close}
        onTransitionEnd={(isClosed) => {
          // Hidden only at the end of the slide, as doing it on close would blank the moving
          // panel.
          if (isClosed) setBody((phase) => (phase === 'shown' ? 'hidden' : phase));
        }}
        overlayAccessibilityLabel={t('vm_core:core.navigation.closeMenu')}
        drawerStyle={styles.panel}
        renderDrawerContent={() =>
          body !== 'unbuilt' && (
            <Box className={body === 'shown' ? 'flex-1' : 'hidden'}>
              <DrawerContent onLinkPress={close} />
            </Box>
          )
        }
      >
        <Box className="flex-1" isCovered={isOpen}>
          {children}
        </Box>
      </Drawer>
    </DrawerContext>
  );
}

const styles = StyleSheet.create({ panel: { width: 280, backgroundColor: Colors.dark } });
