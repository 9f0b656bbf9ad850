/*
 * Renders one tab of the bar: its animation, which plays while the tab is active, and its title.
 * Thanks to memo a tab switch renders only the item that loses the focus and the one that gains
 * it, as long as tab and onPress keep their identity. The sports tab differs in two ways: a
 * sport's icon may stand in for its animation, and a press first settles whether that sport is
 * kept.
 */
import { memo } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { FittingText } from '@/kit/ui';
import { navigationBottomPathSelector, useNavigationBottomSports } from '@/layouts';
import { AnimationPlayer } from '@/ui/animation';
import { Pressable } from '@/ui/primitives';
import { useTheme } from '@/ui/theme';
import { NavigationBottomSportIcon } from './NavigationBottomSportIcon';
import { type Tab, TAB_BAR_ROUTES } from './tabs';

interface ItemProps {
  tab: Tab;
  isActive: boolean;
  onPress: (tab: Tab) => void;
}

export const NavigationBottomItem = memo(function Item({ tab, isActive, onPress }: ItemProps) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  // Compares the object, not the id: a copy of the sports entry would be treated as an ordinary
  // tab.
  const isSports = tab === TAB_BAR_ROUTES.SPORTS;
  // Creating the element does not render it yet. While a sport's icon is shown the sports tab
  // leaves it out, and the player does not run.
  const animation = (
    <AnimationPlayer source={tab.icon} width={tab.size} height={tab.size} isPlaying={isActive} />
  );

  function press() {
    if (isSports) forgetSportUnlessReturning(isActive);
    onPress(tab);
  }

  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      className="flex-1 items-center justify-end gap-2 px-0.5 pt-2 pb-3.5"
      onPress={press}
      testID={`bottomBarButton${tab.id}`}
    >
      {isSports ? (
        <NavigationBottomSportIcon size={tab.size} isActive={isActive}>
          {animation}
        </NavigationBottomSportIcon>
      ) : (
        animation
      )}
      <FittingText
        // Five titles share the width.
        className="max-w-full text-sm leading-3"
        style={{ color: isActive ? colors.brandYellow : colors.ghost }}
      >
        {t(tab.name)}
      </FittingText>
    </Pressable>
  );
});

/** Keeps the sport's icon on the tab only if this press leads back into that sport. */
function forgetSportUnlessReturning(isActive: boolean) {
  // Reads the store at the moment of the press, without subscribing the item to it.
  const sports = useNavigationBottomSports.getState();
  // A press on the active tab leads to its first screen and so out of the sport. From another tab
  // the sport stays only if its path is known: "tenis" keeps it, an empty path drops it.
  if (isActive || !navigationBottomPathSelector(sports)) sports.setActiveSport(null);
}
