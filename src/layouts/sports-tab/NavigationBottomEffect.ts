import { useFocusEffect } from '@/kit/focus';
import { type ActiveSport, useNavigationBottomSports } from './store';

/** Puts a screen's sport on the sports tab, once its icon is known. Leaving does not take it off. */
export function NavigationBottomEffect({ icon, path }: ActiveSport) {
  useFocusEffect(() => {
    if (icon) useNavigationBottomSports.getState().setActiveSport({ icon, path });
  }, [icon, path]);
  return null;
}
